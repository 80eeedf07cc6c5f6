import styled, { css } from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { IconButton } from '@/ui/buttons/IconButton';
import { Icon } from '@/ui/icons/Icon';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { HabitIcon } from './HabitIcon';
import type { HabitTag } from './habits';

interface PillLook {
  $isSelected: boolean;
}

const pill = css<PillLook>`
  flex-direction: row;
  align-items: center;
  height: 40px;
  margin: 0 0 8px 8px;
  padding: 8px 16px;
  border: 1px solid ${({ $isSelected }) => ($isSelected ? colors.darkBlue : colors.light20)};
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${({ $isSelected }) => ($isSelected ? colors.selago : colors.transparent)};
`;

const SelectablePill = styled.Pressable<PillLook>`
  ${pill}
`;

const FilterPill = styled.View<PillLook>`
  ${pill}
`;

const Title = styled(Text)`
  margin: 2px 0 0 8px;
`;

const CloseMark = styled(IconButton)`
  margin-left: 8px;
`;

export const TagsFiltersContainer = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
`;

/** The left margin is 8: the chips' own margin makes it 16, as on the right. */
export const TagsContainer = styled(TagsFiltersContainer)`
  margin: 16px 16px 16px 8px;
`;

interface TagProps {
  item: HabitTag;
  onPress: () => void;
}

function PillContent({ item, isSelected }: { item: HabitTag; isSelected: boolean }) {
  return (
    <>
      <HabitIcon habit={item} isFaint={!isSelected} />
      <Title color={isSelected ? 'darkBlue' : 'black'} weight={isSelected ? 'semiBold' : 'regular'}>
        {item.title}
      </Title>
    </>
  );
}

/** A habit that a note can carry. */
export function HabitsTags({ item, isSelected, onPress }: TagProps & { isSelected: boolean }) {
  const testId = `${item.title.toLowerCase()}-tag${isSelected ? '-selected' : ''}`;
  return (
    <SelectablePill
      $isSelected={isSelected}
      role="checkbox"
      aria-checked={isSelected}
      accessibilityLabel={item.title}
      onPress={onPress}
      {...accessibilityProdOrQA({ testId })}
    >
      <PillContent item={item} isSelected={isSelected} />
    </SelectablePill>
  );
}

/** An active filter, which its close mark removes. */
export function HabitsFiltersTags({ item, onPress }: TagProps) {
  const { t } = i18nService.useTranslation();
  return (
    <FilterPill $isSelected>
      <PillContent item={item} isSelected />
      <CloseMark accessibilityLabel={`${t('common.clear')} ${item.title}`} onPress={onPress}>
        <Icon name="close" useMaterialIcon size={18} color={colors.blueDenim} />
      </CloseMark>
    </FilterPill>
  );
}
