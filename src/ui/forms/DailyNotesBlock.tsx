/*
 * Shows a day's note with an edit button, or an add button if there is none. Both open the same
 * `EditTextModal`. While the member types, the text is kept here in `typed` and handed back to the
 * sheet as its draft, ahead of the `draft` of a failed save. Saving passes the text to the parent,
 * which supplies the stored note again through `notes`.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { InlineButton } from '@/ui/buttons/InlineButton';
import type { TrackerWord } from '@/ui/testIDs/healthyHabitsLog';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { SmallBodyText } from '@/ui/text/textVariants';
import { TitleWrapper } from './dialogParts';
import { EditTextModal } from './EditTextModal';

interface DailyNotesBlockProps {
  /** The day's note. */
  notes?: string;
  /** What the member typed, where saving it has failed. */
  draft?: string;
  /** The member may also save an empty text. */
  onSaveNote: (text: string) => void;
  /**
   * Selects the set of test IDs, so that the blocks of different trackers can be told apart.
   */
  trackerType: TrackerWord;
  /** The member leaves the sheet without saving. */
  onClose?: () => void;
}

const HeaderRow = styled(TitleWrapper)`
  margin-top: ${({ theme }) => theme.spacer * 2}px;
`;

const NoteArea = styled.View`
  margin: ${({ theme }) => theme.spacer}px 0;
  padding: 8px 0;
`;

const AddButton = styled(InlineButton)`
  align-self: center;
`;

const Action = styled(Text).attrs({ color: 'blueDenim' })``;

export function DailyNotesBlock({
  notes,
  draft,
  onSaveNote,
  trackerType,
  onClose,
}: DailyNotesBlockProps) {
  const { t } = i18nService.useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  // Keeps the typed text if the stored note changes while the sheet is open, as it does at midnight.
  const [typed, setTyped] = useState<string>();
  const ids = testIDs.healthyHabitsLog(trackerType);
  const open = () => setIsOpen(true);
  // Both ways out of the sheet end here. Dropping `typed` matters: otherwise the next opening
  // would show the old text instead of `draft` or the stored note.
  const close = () => {
    setIsOpen(false);
    setTyped(undefined);
  };

  // Closes at once, without waiting for a result. If saving fails, the text can come back through
  // `draft`. `onClose` isn't called here, as it stands for leaving without saving.
  const save = (text: string) => {
    onSaveNote(text);
    close();
  };

  const leave = () => {
    onClose?.();
    close();
  };

  // An empty note counts as none, so saving an empty text brings the add button back. In the
  // sheet, `??` lets an emptied field stay empty: a typed "" still takes precedence over `draft`.
  return (
    <>
      <HeaderRow>
        <SmallBodyText role="heading" size="regular" {...accessibilityProps(ids.todayNoteTitle)}>
          {t('trackers.common.note')}
        </SmallBodyText>
        {notes ? (
          <InlineButton onPress={open}>
            <Action {...accessibilityProps(ids.editTodayNoteButton)}>
              {t('trackers.common.edit')}
            </Action>
          </InlineButton>
        ) : null}
      </HeaderRow>
      <NoteArea>
        {notes ? (
          <Text weight="regular" {...accessibilityProps(ids.todayNoteText)}>
            {notes}
          </Text>
        ) : (
          <AddButton onPress={open}>
            <Action {...accessibilityProps(ids.addTodayNoteButton)}>
              {['+', t('trackers.common.addNote')].join(' ')}
            </Action>
          </AddButton>
        )}
      </NoteArea>
      <EditTextModal
        visible={isOpen}
        title={t('trackers.common.note')}
        buttonName={t('common.save')}
        value={notes}
        draft={typed ?? draft}
        onChangeText={setTyped}
        onSave={save}
        onClose={leave}
        titleId={ids.todayNotePopup.title}
        inputId={ids.todayNotePopup.input}
        saveButtonId={ids.todayNotePopup.saveButton}
        closeButtonId={ids.todayNotePopup.closeButton}
        charactersCounterId={ids.todayNotePopup.charactersCounter}
      />
    </>
  );
}
