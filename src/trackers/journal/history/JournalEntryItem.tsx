import { memo } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getRemoteConfigShowJournalingPhase2 } from '@/app/member/remoteConfig/selectors';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { getCorrectDate } from '@/trackers/entry/entryDates';
import type { JournalEntry } from '@/trackers/journal/api';
import { HabitIcon } from '@/trackers/journal/HabitIcon';
import { getHabitTags } from '@/trackers/journal/habits';
import { useNoteActions } from '@/trackers/journal/useNoteActions';
import { Icon } from '@/ui/icons/Icon';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { Pressable } from '@/ui/touch/Pressable';
import { withSingleTap } from '@/ui/touch/withSingleTap';

const ids = testIDs.journaling.journalHistory.entry;

const Card = styled(Pressable)`
  margin: 8px 16px 0;
  padding: 16px;
  border-radius: ${({ theme }) => theme.borderRadius.large}px;
  background-color: ${colors.lightGray2};
`;

const TopLine = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  margin-bottom: 8px;
`;

const Marks = styled.View`
  flex-direction: row;
  align-items: center;
  column-gap: 5px;
`;

export const JournalEntryItem = memo(function JournalEntryItem({ data }: { data: JournalEntry }) {
  // Re-renders on a language change: the date contains the month's name.
  i18nService.useTranslation();
  const { navigate } = useNavigation();
  const { saveNote, deleteNote } = useNoteActions('journal_history');
  const areHabitsShown = useSelector(getRemoteConfigShowJournalingPhase2);

  const open = () =>
    navigate(screens.NewJournalEntry, {
      isNewEntry: false,
      handleEditPress: saveNote,
      handleDeletePress: () => deleteNote(data),
      entryDetails: data,
    });

  return (
    <Card
      role="button"
      onPress={withSingleTap(open)}
      {...accessibilityProdOrQA({ testId: ids.container, accessible: false })}
    >
      <TopLine>
        <Text size="small" {...accessibilityProdOrQA({ testId: ids.date })}>
          {timeProcessing.formatString(getCorrectDate(data.log_date), 'MMM D, YYYY')}
        </Text>
        <Marks>
          {areHabitsShown &&
            getHabitTags(data.habits).map((habit) => (
              <HabitIcon key={habit.value} habit={habit} size={18} />
            ))}
          <Icon
            name="Chevron-Right"
            size={18}
            {...accessibilityProdOrQA({ testId: ids.chevron })}
          />
        </Marks>
      </TopLine>
      <Text
        size="small"
        weight="regular"
        numberOfLines={2}
        {...accessibilityProdOrQA({ testId: ids.description })}
      >
        {data.entry}
      </Text>
    </Card>
  );
});
