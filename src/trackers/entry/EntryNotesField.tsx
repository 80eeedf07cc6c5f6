import { useRef } from 'react';
import type { TextInput } from 'react-native';
import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps, unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { Characters, NoteFieldWrapper, NoteTextField } from './entryFieldParts';
import type { NoteFieldProps } from './TrackerDetailsData';
import { useFocusAfterOpening } from './useFocusAfterOpening';

const NoteFieldLabel = styled(Text).attrs({ weight: 'medium' })`
  margin: 28px 16px 8px;
`;

/** The note of a day's water or steps, with its label above the frame. */
export function EntryNotesField({ fieldValue, onChange, shouldAutoFocus }: NoteFieldProps) {
  const { t } = i18nService.useTranslation();
  const input = useRef<TextInput>(null);
  useFocusAfterOpening(input, shouldAutoFocus);
  const ids = testIDs.notes.entryLogNote;
  const label = t('trackers.motion.notes');

  return (
    <>
      <NoteFieldLabel {...unspokenTestProps(ids.noteLabel)}>{label}</NoteFieldLabel>
      <NoteFieldWrapper $isBigArea onPress={() => input.current?.focus()}>
        <NoteTextField
          ref={input}
          accessibilityLabel={label}
          value={fieldValue}
          onChangeText={onChange}
          maxLength={128}
          {...accessibilityProps(ids.noteInput)}
        />
      </NoteFieldWrapper>
      <Characters {...accessibilityProps(ids.charactersCounter)}>
        {t('trackers.motion.charactersWithLimit', { length: fieldValue.length })}
      </Characters>
    </>
  );
}
