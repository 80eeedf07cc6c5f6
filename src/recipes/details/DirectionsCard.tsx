import styled from 'styled-components/native';
import { CheckboxHolder, CheckIcon } from '@/ui/controls/checkboxParts';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { Spacing } from '@/ui/theme/spacing';

const Card = styled.Pressable<{ $isChecked: boolean }>`
  flex-direction: row;
  column-gap: ${Spacing.Three}px;
  padding: ${({ theme }) => theme.spacer}px;
  border: 1px solid ${({ theme }) => theme.colors.primaryBorder};
  border-radius: 8px;
  background-color: ${({ $isChecked }) => ($isChecked ? colors.lightGray2 : colors.white)};
`;

/** The margin centres the box on the first line of the text. */
const Box = styled(CheckboxHolder)`
  margin-top: 3px;
`;

const Description = styled(Text).attrs({ weight: 'regular' })`
  flex: 1;
`;

interface DirectionsCardProps {
  description: string;
  isChecked: boolean;
  onPress: () => void;
}

/** One step of the directions. The whole card is the checkbox: a screen reader wouldn't reach one inside it. */
export function DirectionsCard({ description, isChecked, onPress }: DirectionsCardProps) {
  return (
    <Card
      role="checkbox"
      aria-checked={isChecked}
      onPress={onPress}
      $isChecked={isChecked}
      {...accessibilityProps(testIDs.recipeDetailsDirectionsItem, {
        accessibilityLabel: description,
      })}
    >
      <Box
        $fill={isChecked ? colors.blueDenim : undefined}
        {...accessibilityProps(testIDs.recipeDetailsDirectionsCheckbox)}
      >
        {isChecked && <CheckIcon />}
      </Box>
      <Description>{description}</Description>
    </Card>
  );
}
