import styled from 'styled-components/native';
import { CheckIcon } from '@/trackers/tile/CheckIcon';
import { Icon } from '@/ui/icons/Icon';
import { SmallBodyText, TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { FadingButton } from '@/ui/touch/FadingButton';

export const CardWrapper = styled.View`
  height: 56px;
  margin: 8px 16px 0;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.opal};
`;

export const TouchableWrapper = styled(FadingButton).attrs({ pressedOpacity: 0.5 })`
  flex: 1;
  justify-content: center;
  padding: 0 8px 0 16px;
`;

export const ContentWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  column-gap: 8px;
`;

export const ValueWrapper = styled.View`
  flex-direction: row;
  align-items: center;
`;

/** If there is too little room, the date wraps, whichever side it is on. */
export const DateIconWrapper = styled(ValueWrapper)<{ $holdsDate?: boolean }>`
  flex-shrink: ${({ $holdsDate }) => ($holdsDate ? 1 : 0)};
`;

export const DateText = styled(SmallBodyText).attrs({ weight: 'regular', color: 'charcoal' })`
  flex-shrink: 1;
`;

export const ValueText = styled(TextH3)<{ $isComplete: boolean }>`
  color: ${({ $isComplete }) => ($isComplete ? colors.teal2 : colors.bunker)};
`;

export const DifferenceText = styled(SmallBodyText)<{ $isLoss: boolean }>`
  margin-left: 16px;
  color: ${({ $isLoss }) => ($isLoss ? colors.vdoGreen : colors.charcoal)};
`;

/** Shows that the day's goal was met. */
export const GoalCheck = styled(CheckIcon)`
  margin-right: 4px;
`;

export const ChevronRightIcon = styled(Icon).attrs({
  name: 'Chevron-Right',
  size: 16,
  color: colors.regentGray,
  accessible: false,
})`
  margin-left: 8px;
`;
