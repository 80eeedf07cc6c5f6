import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { HabitIcon } from '@/trackers/journal/HabitIcon';
import { type HabitsTagsEnum, HabitsTagsTypes } from '@/trackers/journal/habits';
import { Checkbox } from '@/ui/controls/Checkbox';
import { toggled } from '@/ui/controls/ticks';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { SafePage } from '@/ui/screen/pages';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { FootButton } from './FootButton';
import { Row, Rows } from './journalParts';

export interface JournalFiltersParams {
  filtersArray: HabitsTagsEnum[];
  onApply: (filters: HabitsTagsEnum[]) => void;
  /** The screen sets this and the two below itself, for its header. */
  filtersNumber?: number;
  onCancel?: () => void;
  onClear?: () => void;
}

declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    'Journal Filters': JournalFiltersParams;
  }
}

const Habit = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 12px;
`;

const size = { width: 12, height: 12 };
const box = { ...size, borderWidth: 1 };

/** Chooses the habits whose notes the history shows. */
export function JournalFiltersScreen({ route }: ScreenProps<'Journal Filters'>) {
  const { filtersArray, onApply } = route.params;
  const { t } = i18nService.useTranslation();
  const { goBack, setParams } = useNavigation(true);
  const [ticked, setTicked] = useState(filtersArray);

  useEffect(() => setTicked(filtersArray), [filtersArray]);

  useEffect(() => {
    setParams({ filtersNumber: ticked.length, onCancel: goBack, onClear: () => setTicked([]) });
  }, [ticked.length, goBack, setParams]);

  const apply = () => {
    onApply(ticked);
    goBack();
  };

  return (
    <SafePage>
      <Rows>
        {HabitsTagsTypes.map((habit) => {
          const { title, value } = habit;
          const isTicked = ticked.includes(value);
          const name = title.toLowerCase();
          return (
            <Row key={value}>
              <Habit>
                <HabitIcon habit={habit} />
                <Text weight="regular" {...accessibilityProdOrQA({ testId: `${name}-label` })}>
                  {title}
                </Text>
              </Habit>
              <Checkbox
                checked={isTicked}
                onChange={() => setTicked((now) => toggled(now, value))}
                size={13}
                backgroundColor={colors.blueDenim}
                style={size}
                checkboxStyleProp={box}
                accessibilityLabel={title}
                {...accessibilityProdOrQA({
                  testId: `${name}-checkbox${isTicked ? '-selected' : ''}`,
                })}
              />
            </Row>
          );
        })}
      </Rows>
      <FootButton
        title={t('journaling.viewResults')}
        onPress={apply}
        testId={testIDs.journaling.filters.viewResultsButton}
      />
    </SafePage>
  );
}
