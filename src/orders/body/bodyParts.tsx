/*
 * Holds the styled parts shared by the blocks of an order, so that they look alike. Blocks frame
 * the content, text styles set its weight and colour, and `AmountRow` puts a label opposite an
 * amount.
 */
import type { ReactNode } from 'react';
import type { ViewProps } from 'react-native';
import styled from 'styled-components/native';
import { unmasked } from '@/core/telemetry/unmasked';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { CaptionText, SmallBodyText, TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { Radius } from '@/ui/theme/shape';
import { Spacing } from '@/ui/theme/spacing';

/**
 * The common base of the filled and the outlined block. A change here affects both.
 */
const Block = styled.View`
  gap: ${Spacing.Two}px;
  padding: ${Spacing.Four}px;
  border-radius: ${Radius.s}px;
`;

export const FilledBlock = styled(Block)`
  background-color: ${colors.mist};
`;

export const OutlinedBlock = styled(Block)`
  border: 1px solid ${colors.cloudLight};
`;

export const BlockTitle = styled(TextH3).attrs({
  role: 'heading',
  color: 'darkGray',
  ...unmasked,
})``;

export const Detail = styled(SmallBodyText).attrs({ weight: 'regular', color: 'darkGray' })``;

export const Remark = styled(CaptionText).attrs({ weight: 'regular', color: 'textGray' })``;

/**
 * A minimum rather than a fixed height, so that a label in large type can make the button grow.
 */
export const EditButton = styled(OutlinedButton)`
  min-height: ${Spacing.Eleven}px;
  margin-top: ${Spacing.Two}px;
  background-color: ${colors.white};
`;

export const SpreadRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: ${Spacing.Four}px;
`;

/** For a label that may take several lines. */
export const TopRow = styled(SpreadRow)`
  align-items: flex-start;
`;

/**
 * Takes the width that the amount leaves, so a long label wraps instead of pushing the amount out.
 */
const Labels = styled.View`
  flex: 1;
`;

interface AmountRowProps extends ViewProps {
  label: string;
  /** Small, below the label. */
  remark?: string;
  /**
   * Used only if the amount is a string. A component has to carry its own test ID.
   */
  amountId?: string;
  /** The amount as a string, or a component that renders it. */
  children: ReactNode;
  isTotal?: boolean;
}

/**
 * The remaining props go to the row itself, which is how `OrderSummary` sets a test ID and
 * `accessible` on it.
 */
export function AmountRow({
  label,
  remark,
  amountId,
  children,
  isTotal = false,
  ...rest
}: AmountRowProps) {
  // Applies to the label and to a string amount. Other children are rendered as they are, so a
  // bare number must be made a string first: React Native allows text only inside a text
  // component.
  const look = { weight: isTotal ? 'semiBold' : 'regular', color: 'darkGray' } as const;
  return (
    <TopRow {...rest}>
      <Labels>
        <SmallBodyText {...look}>{label}</SmallBodyText>
        {remark ? <Remark>{remark}</Remark> : null}
      </Labels>
      {typeof children === 'string' ? (
        <SmallBodyText {...look} {...(amountId && unspokenTestProps(amountId))}>
          {children}
        </SmallBodyText>
      ) : (
        children
      )}
    </TopRow>
  );
}
