import styled from 'styled-components/native';
import { Icon } from '@/ui/icons/Icon';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { TextH3 } from '@/ui/text/textVariants';
import { colors } from '@/ui/theme/colors';
import { HitSlop } from '@/ui/touch/HitSlop';

const ConditionContainer = styled.Pressable`
  flex-direction: row;
  align-items: center;
  column-gap: ${({ theme }) => theme.spacer}px;
  margin: 0 ${({ theme }) => theme.spacer}px;
`;

const Title = styled(TextH3).attrs({ color: 'charcoal' })`
  flex: 1;
`;

const Box = styled.View<{ $isSelected: boolean }>`
  align-items: center;
  justify-content: center;
  width: 22px;
  height: 22px;
  border: 2px solid ${({ $isSelected }) => ($isSelected ? colors.blueDenim : colors.utilityGray)};
  border-radius: 4px;
  background-color: ${({ $isSelected }) => ($isSelected ? colors.blueDenim : colors.white)};
`;

interface HealthConditionProps {
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

/** A row with a checkbox. Its hit slop reaches to the middle of the gap to the next row. */
export function HealthCondition({ title, isSelected, onPress }: HealthConditionProps) {
  const boxId = `checkbox-${isSelected ? 'selected' : 'not-selected'} `;
  return (
    <ConditionContainer
      role="checkbox"
      aria-checked={isSelected}
      onPress={onPress}
      {...accessibilityProdOrQA({ testId: title, accessible: false })}
    >
      <HitSlop by={12} />
      <Title>{title}</Title>
      <Box $isSelected={isSelected} {...accessibilityProdOrQA({ testId: boxId, accessible: true })}>
        {isSelected && <Icon name="Check" size={18} color={colors.white} />}
      </Box>
    </ConditionContainer>
  );
}
