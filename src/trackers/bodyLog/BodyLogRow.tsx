import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { spacers } from '@/ui/theme/spacing';
import { FadingButton } from '@/ui/touch/FadingButton';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const Row = styled(FadingButton)`
  flex-direction: row;
  align-items: center;
  column-gap: ${spacers.small}px;
  padding: ${spacers.medium}px ${spacers.small}px ${spacers.medium}px 12px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.lightGray2};
`;

const Value = styled(Text).attrs({ color: 'black' })`
  flex-grow: 1;
  flex-shrink: 0;
`;

const Day = styled(Text.SmallBody).attrs({ weight: 'regular', color: 'slategray' })`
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
}

/** What was measured of the body on one day. */
export function BodyLogRow({ icon, value, day, onPress }: BodyLogRowProps) {
  const date = timeProcessing.formatString(day, 'MMMM D, YYYY');
  return (
    <Row aria-label={`${value}, ${date}`} onPress={withSingleTap(onPress)}>
      {icon}
      <Value>{value}</Value>
      <Day>{date}</Day>
      <Icon name="Chevron-Right" color={colors.regentGray} />
    </Row>
  );
}
