import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { Icon } from '@/ui/icons/Icon';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { SafePage } from '@/ui/screen/pages';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { FootButton } from './FootButton';
import { PressableRow, Rows } from './journalParts';
import { JournalSort } from './listedEntries';

export interface JournalSortParams {
  sort: JournalSort;
  onSortApply: (sort: JournalSort) => void;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Journal Sort': JournalSortParams;
  }
}

const Title = styled(Text).attrs({ weight: 'regular' })`
  flex: 1;
`;

const { filters, sorting } = testIDs.journaling;

const choices = [
  {
    value: JournalSort.newestFirst,
    title: 'journaling.newToOld',
    testId: sorting.newestToOldestButton,
  },
  {
    value: JournalSort.oldestFirst,
    title: 'journaling.oldToNew',
    testId: sorting.oldestToNewestButton,
  },
] as const;

export function JournalSortScreen({ route }: ScreenProps<'Journal Sort'>) {
  const { sort, onSortApply } = route.params;
  const { t } = i18nService.useTranslation();
  const { goBack } = useNavigation(true);
  const [chosen, setChosen] = useState(sort);

  useEffect(() => setChosen(sort), [sort]);

  const apply = () => {
    onSortApply(chosen);
    goBack();
  };

  return (
    <SafePage>
      <Rows role="radiogroup">
        {choices.map(({ value, title, testId }) => (
          <PressableRow
            key={value}
            role="radio"
            aria-checked={value === chosen}
            onPress={() => setChosen(value)}
            {...accessibilityProdOrQA({ testId })}
          >
            <Title>{t(title)}</Title>
            {value === chosen && (
              <Icon
                name="Check"
                size={16}
                color={colors.blueDenim}
                {...accessibilityProdOrQA(
                  { testId: sorting.checkbox, accessible: false },
                  { accessible: false },
                )}
              />
            )}
          </PressableRow>
        ))}
      </Rows>
      <FootButton
        title={t('journaling.viewResults')}
        onPress={apply}
        testId={filters.viewResultsButton}
      />
    </SafePage>
  );
}
