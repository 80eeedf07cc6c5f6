/*
 * Wraps `NoteArea` with a visible label above the frame and a counter with the limit below it. The
 * same translated text is also the input's accessibility label, as the visible one is a separate
 * text outside the input. The parent keeps the note, and the counter follows `fieldValue` in each
 * render.
 */
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import type { NoteFieldProps } from '@/trackers/entry/TrackerDetailsData';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps, unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { NoteArea } from './NoteArea';

const { noteLabel, noteInput, charactersCounter } = testIDs.notes.entryLogNote;

const NoteFieldLabel = styled(Text)`
  margin: 4px 16px 0;
`;

/** The note of a day's water or steps, with its label above the frame. */
export function EntryNotesField(props: NoteFieldProps) {
  // `length` counts UTF-16 units, so many an emoji counts as two characters or more.
  const { t } = i18nService.useTranslation();
  const label = t('trackers.motion.notes');
  return (
    <>
      <NoteFieldLabel {...unspokenTestProps(noteLabel)}>{label}</NoteFieldLabel>
      <NoteArea
        {...props}
        label={label}
        inputProps={accessibilityProps(noteInput)}
        counter={t('trackers.motion.charactersWithLimit', { length: props.fieldValue.length })}
        counterProps={accessibilityProps(charactersCounter)}
      />
    </>
  );
}
