import { View } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { HabitsFiltersTags, TagsFiltersContainer } from '@/trackers/journal/HabitsTags';
import { getHabitTags, type HabitsTagsEnum } from '@/trackers/journal/habits';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { Icon } from '@/ui/icons/Icon';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import type { JournalSort } from './listedEntries';

const Buttons = styled.View`
  flex-direction: row;
  column-gap: 10px;
  margin: 0 16px 8px;
`;

/** Aligned with the notes below. */
const Chips = styled(TagsFiltersContainer)`
  margin: 0 16px 0 8px;
`;

const BarButton = styled(OutlinedButton)`
  flex: 1;
  column-gap: 8px;
  height: 40px;
`;

interface JournalFiltersProps {
  filtersArray: HabitsTagsEnum[];
  onFiltersApply: (filters: HabitsTagsEnum[]) => void;
  onFilterDissmiss: (filter: HabitsTagsEnum) => void;
  onSortApply: (sort: JournalSort) => void;
  sort: JournalSort;
}

/** Above the history: leads to its filters and its order, and shows the active filters. */
export function JournalFilters({
  filtersArray,
  onFiltersApply,
  onFilterDissmiss,
  onSortApply,
  sort,
}: JournalFiltersProps) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();

  const openFilters = () =>
    navigate(screens.JournalFilters, { filtersArray, onApply: onFiltersApply });
  const openSort = () => navigate(screens.JournalSort, { onSortApply, sort });
  const count = filtersArray.length > 0 ? ` (${filtersArray.length})` : '';

  return (
    <View>
      <Buttons>
        <BarButton onPress={withSingleTap(openFilters)}>
          <Icon name="Filter" size={16} color={colors.blackLogo} />
          <Text size="small">{t('trackers.journal.habits') + count}</Text>
        </BarButton>
        <BarButton onPress={withSingleTap(openSort)}>
          <Icon name="Sort" size={16} color={colors.blackLogo} />
          <Text size="small">{t('journaling.sort')}</Text>
        </BarButton>
      </Buttons>
      <Chips>
        {getHabitTags(filtersArray).map((item) => (
          <HabitsFiltersTags
            key={item.value}
            item={item}
            onPress={() => onFilterDissmiss(item.value)}
          />
        ))}
      </Chips>
    </View>
  );
}
