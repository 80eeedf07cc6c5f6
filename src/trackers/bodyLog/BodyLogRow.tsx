/*
 * Draws one pressable row of a body log, with an optional icon, the value, the day and a chevron.
 * The caller formats the value with its unit, while the day comes as a plain date string and is
 * written out here.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { Icon } from '@/ui/icons/Icon';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { spacers } from '@/ui/theme/spacing';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';

/** Fits a date that wraps on a small screen, so that all rows are equally high. */
export const BodyLogCard = styled(FadingButton)`
  flex-direction: row;
  align-items: center;
  column-gap: ${spacers.small}px;
  min-height: 56px;
  padding: ${spacers.small}px ${spacers.small}px ${spacers.small}px 12px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.lightGray2};
`;

/**
 * Takes the spare width and never shrinks, so a long value stays whole and the date gives way.
 */
const Value = styled(Text).attrs({ color: 'black' })`
  flex-grow: 1;
  flex-shrink: 0;
`;

/**
 * Shrinks when the row is tight, so the date is what wraps.
 */
const Day = styled(SmallBodyText).attrs({ weight: 'regular', color: 'slategray' })`
  flex-shrink: 1;
  text-align: right;
`;

interface BodyLogRowProps {
  /** Before the value. */
  icon?: ReactNode;
  /** With its unit. */
  value: string;
  /** "2026-03-12" */
  day: string;
  onPress: () => void;
  /**
   * When given, all four are needed. Without them the parts get no test ID, but the row keeps its
   * label.
   */
  ids?: Record<'container' | 'value' | 'date' | 'chevron', string>;
}

/** What was measured of the body on one day. */
export function BodyLogRow({ icon, value, day, onPress, ids }: BodyLogRowProps) {
  // "2026-03-12" becomes "March 12, 2026". The same text is drawn and spoken: the label joins
  // value and date, as in "150 lbs, March 12, 2026".
  const date = timeProcessing.formatString(day, 'MMMM D, YYYY');
  return (
    <BodyLogCard
      onPress={withSingleTap(onPress)}
      {...accessibilityProps(ids?.container, { 'aria-label': `${value}, ${date}` })}
    >
      {icon}
      <Value {...accessibilityProps(ids?.value)}>{value}</Value>
      <Day {...accessibilityProps(ids?.date)}>{date}</Day>
      <Icon name="Chevron-Right" color={colors.regentGray} {...accessibilityProps(ids?.chevron)} />
    </BodyLogCard>
  );
}
