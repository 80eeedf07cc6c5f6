import styled from 'styled-components/native';
import { Icon } from '@/ui/icons/Icon';
import { Text, type TextProps } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { lineHeights } from '@/ui/theme/typeScale';
import { FadingButton } from '@/ui/touch/FadingButton';

export const TrackingInfoWrapper = styled.View`
  margin: ${({ theme }) => `${theme.spacer * 1.5}px ${theme.spacer}px`};
`;

export const ProgressBarWrapper = styled.View`
  height: 70px;
`;

/** Needs a minimum height: its labels are positioned absolutely and give it none. */
export const StatusTextWrapper = styled.View`
  flex-grow: 1;
  flex-direction: row;
  justify-content: space-between;
  min-height: ${lineHeights.small}px;
  margin-top: 10px;
`;

/** Each label spans the full width, so that the middle one is centred under its step however long the others are. */
export const StatusText = styled(Text).attrs<TextProps>(({ size }) => ({
  weight: 'regular',
  color: 'textGray',
  size: size ?? 'small',
  lineHeight: 'small',
}))<{ textAlign: 'left' | 'center' | 'right' }>`
  position: absolute;
  width: 100%;
  text-align: ${({ textAlign }) => textAlign};
`;

export const DateText = styled(SmallBodyText)`
  margin: 5px 0 30px;
  text-align: right;
`;

/** The tracking number wraps below its label if it doesn't fit beside it. */
export const TrackingTextInfoWrapper = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: flex-end;
  column-gap: ${({ theme }) => theme.spacer / 2}px;
`;

export const ShippingAddressIcon = styled(Icon).attrs({
  name: 'ShippingAddress',
  color: colors.slategray,
  size: 24,
})``;

export const TrackingNumberText = styled(SmallBodyText)`
  margin: 3px 0 0 8px;
`;

export const TrackingNumberPlaceholder = styled(SmallBodyText).attrs({
  weight: 'regular',
  color: 'slategray',
})`
  width: 170px;
  text-align: right;
`;

export const ReportProblemWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: flex-end;
  margin-top: ${({ theme }) => theme.spacer}px;
`;

export const ReportProblemButton = styled(FadingButton)`
  align-items: center;
  justify-content: center;
  padding: ${({ theme }) => `${theme.spacer / 2}px ${theme.spacer}px`};
  border: 1px solid ${({ theme }) => theme.colors.disabledOpal};
  border-radius: ${({ theme }) => theme.spacer / 2}px;
`;

export const ReportProblemText = styled(SmallBodyText).attrs({ lineHeight: 'medium' })``;
