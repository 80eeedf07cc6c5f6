import styled from 'styled-components/native';
import { i18nService } from '@/core/i18n/i18nService';
import { NoteFieldWrapper } from '@/trackers/entry/fields/entryFieldParts';
import { NoteArea } from '@/trackers/entry/fields/NoteArea';
import type { NoteFieldProps } from '@/trackers/entry/TrackerDetailsData';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProps, unspokenTestProps } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';

const { noteLabel, note } = testIDs.healthyHabitsLog('weight');
const { charactersCounter } = testIDs.weightTracker;

/** With room for the label. */
const NoteFieldWrapperWithInternalText = styled(NoteFieldWrapper)`
  height: 142px;
  margin-top: 4px;
`;

/** The note of a weight entry, with its label inside the frame. */
export function NoteField(props: NoteFieldProps) {
  const { t } = i18nService.useTranslation();
  const label = t('trackers.weight.newEntry.note');
  return (
    <NoteArea
      {...props}
      frame={NoteFieldWrapperWithInternalText}
      label={label}
      inputProps={unspokenTestProps(note)}
      counter={t('trackers.weight.newEntry.characters', { length: props.fieldValue.length })}
      counterProps={accessibilityProps(charactersCounter)}
    >
      <Text {...unspokenTestProps(noteLabel)}>{label}</Text>
    </NoteArea>
  );
}
