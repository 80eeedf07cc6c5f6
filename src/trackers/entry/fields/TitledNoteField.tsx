import { i18nService } from '@/core/i18n/i18nService';
import { FormTitle } from '@/trackers/entry/entryFormParts';
import type { NoteFieldProps } from '@/trackers/entry/TrackerDetailsData';
import type { TrackerWord } from '@/ui/testIDs/healthyHabitsLog';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { NoteArea } from './NoteArea';

interface TitledNoteFieldProps extends NoteFieldProps {
  /** Without its colon. */
  title: string;
  tracker: TrackerWord;
  maxLength: number;
  placeholder?: string;
}

/** The text of a note or a meal, with its title above the frame and its length below. */
export function TitledNoteField({ title, tracker, placeholder, ...props }: TitledNoteFieldProps) {
  const { t } = i18nService.useTranslation();
  const ids = testIDs.healthyHabitsLog(tracker);
  return (
    <>
      <FormTitle>{title}:</FormTitle>
      <NoteArea
        {...props}
        label={title}
        inputProps={{ placeholder, ...accessibilityProdOrQA({ testId: ids.note }) }}
        counter={`${t('trackers.meal.characters')} ${props.fieldValue.length} / ${props.maxLength}`}
        counterProps={accessibilityProdOrQA({ testId: ids.charactersCounter })}
      />
    </>
  );
}
