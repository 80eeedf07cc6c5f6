import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { InlineButton } from '@/ui/buttons/InlineButton';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import type { HabitsTagsEnum } from './habits';
import { useNoteActions } from './useNoteActions';

const ids = testIDs.journaling.journalBlock;

const Container = styled.View`
  margin-bottom: ${({ theme }) => theme.spacer * 1.5}px;
`;

const HeaderRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

const Description = styled(Text).attrs({ size: 'small', weight: 'regular' })`
  margin: ${({ theme }) => theme.spacer}px 0;
`;

const Plus = styled(Text).attrs({ color: 'blueDenim' })`
  margin-right: 5px;
`;

interface JournalBlockProps {
  /** The habit of the screen that shows the block: new notes start with it, and the history shows only its notes. */
  tags?: HabitsTagsEnum[];
  /** For analytics. */
  screenName?: string;
}

/** Leads to the journal from Today and from the trackers. */
export function JournalBlock({ tags, screenName = 'today' }: JournalBlockProps) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const { saveNote } = useNoteActions(screenName);

  const openHistory = () => navigate(screens.JournalEntries, { tags });
  const openNewNote = () =>
    navigate(screens.NewJournalEntry, { isNewEntry: true, handleEditPress: saveNote, tags });

  return (
    <Container>
      <HeaderRow>
        <Text
          role="heading"
          size="large"
          lineHeight="large"
          {...accessibilityProdOrQA({ testId: ids.title })}
        >
          {t('trackers.journal.journal')}
        </Text>
        <InlineButton
          role="link"
          onPress={withSingleTap(openHistory)}
          {...accessibilityProdOrQA({ testId: ids.allEntriesLink })}
        >
          <Text color="blueDenim">{t('trackers.journal.allEntries')}</Text>
        </InlineButton>
      </HeaderRow>
      <Description {...accessibilityProdOrQA({ testId: ids.description })}>
        {t(tags ? 'trackers.journal.insightsOfHabit' : 'trackers.journal.letsReflect')}
      </Description>
      <OutlinedButton
        onPress={withSingleTap(openNewNote)}
        {...accessibilityProdOrQA({ testId: ids.addNewEntryButton, accessible: false })}
      >
        <Plus>+</Plus>
        <Text size="small" lineHeight="small">
          {t('trackers.journal.newEntry')}
        </Text>
      </OutlinedButton>
    </Container>
  );
}
