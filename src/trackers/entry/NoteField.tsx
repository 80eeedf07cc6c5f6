import { useRef } from 'react';
import type { TextInput } from 'react-native';
import { i18nService } from '@/core/i18n/i18nService';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps, unspokenTestProps } from '@/ui/testIDs/testProps';
import {
  Characters,
  NoteFieldWrapperWithInternalText,
  NotesFieldLabel,
  NoteTextField,
} from './entryFieldParts';
import type { NoteFieldProps } from './TrackerDetailsData';
import { useFocusAfterOpening } from './useFocusAfterOpening';

/** The note of a weight entry, with its label inside the frame. */
export function NoteField({ fieldValue, onChange, shouldAutoFocus }: NoteFieldProps) {
  const { t } = i18nService.useTranslation();
  const input = useRef<TextInput>(null);
  useFocusAfterOpening(input, shouldAutoFocus);
  const ids = testIDs.healthyHabitsLog('weight');
  const label = t('trackers.weight.newEntry.note');

  return (
    <>
      <NoteFieldWrapperWithInternalText $isBigArea onPress={() => input.current?.focus()}>
        <NotesFieldLabel {...unspokenTestProps(ids.noteLabel)}>{label}</NotesFieldLabel>
        <NoteTextField
          ref={input}
          accessibilityLabel={label}
          value={fieldValue}
          onChangeText={onChange}
          maxLength={128}
          {...unspokenTestProps(ids.note)}
        />
      </NoteFieldWrapperWithInternalText>
      <Characters {...accessibilityProps(testIDs.weightTracker.charactersCounter)}>
        {t('trackers.weight.newEntry.characters', { length: fieldValue.length })}
      </Characters>
    </>
  );
}
