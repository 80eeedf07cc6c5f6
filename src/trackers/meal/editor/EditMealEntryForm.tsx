/*
 * Draws the editor for a new or stored meal and hands the result to the callbacks in its params;
 * it sends no request itself. What is shown is put together from three sources: the meal in the
 * store, the note of a save that failed earlier, and what the member has changed since opening.
 * Type and portion changes are kept in local state, while date, time and note go through
 * `useDateTimeNote`. From these the form works out whether Save is enabled, and it registers the
 * save and cancel actions with the screen's header.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { formatAMPM } from '@/trackers/entry/clockTime';
import { getToday } from '@/trackers/entry/days';
import { getCorrectDate } from '@/trackers/entry/entryDates';
import { FormTitle } from '@/trackers/entry/entryFormParts';
import { DateTimeFields } from '@/trackers/entry/fields/DateTimeFields';
import { TitledNoteField } from '@/trackers/entry/fields/TitledNoteField';
import { trackerWord } from '@/trackers/entry/trackerWord';
import { type DateTimeNote, useDateTimeNote } from '@/trackers/entry/useDateTimeNote';
import { useFormHeader } from '@/trackers/entry/useFormHeader';
import { useStoredEntry } from '@/trackers/entry/useStoredEntry';
import { FORGET_UNSAVED_NOTE } from '@/trackers/meal/actions';
import { consumables } from '@/trackers/meal/consumables';
import { mealDetailsData } from '@/trackers/meal/mealDetailsData';
import { isRealMealType } from '@/trackers/meal/mealRows';
import { MealEntryType, types } from '@/trackers/meal/mealTypes';
import {
  getMealHistoryEntryMeals,
  getMealTrackerLoading,
  getNewMealTrackerMealLogs,
  getUnsavedMealNote,
} from '@/trackers/meal/selectors';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { AdditionalValue } from './AdditionalValue';
import { Chips, ValueRows } from './editorParts';
import { LeanValue } from './LeanValue';
import type { MealDetailsParams } from './MealDetailsParams';
import { MealTypeOption } from './MealTypeOption';
import { contentsOf, isSameContents, type MealContents, toggleType } from './mealContents';

const LONGEST_NOTE = 128;

/**
 * Without a date this is today. The seconds are written as zeros, so a meal begun at 22:05:42 gets
 * "22:05:00".
 */
function newMealFields(date = getToday()): DateTimeNote {
  return {
    date: getCorrectDate(date),
    time: timeProcessing.format(new Date(), 'HH:mm:00'),
    note: '',
  };
}

/** The fields of a meal. The header's buttons save and close it. */
export function EditMealEntryForm(params: MealDetailsParams) {
  const { isHistoryEntry, handleEditPress, handleCancelPress } = params;
  const { t } = i18nService.useTranslation();
  // The store may have today's meals twice. Read the copy whose row was pressed: the other may be stale.
  const getMeals = isHistoryEntry ? getMealHistoryEntryMeals : getNewMealTrackerMealLogs;
  const entryDetails = useStoredEntry(params.entryDetails, getMeals);
  const isBusy = useSelector(getMealTrackerLoading);
  const dispatch = useDispatch();
  const close = useCloseScreen();
  // The initialiser runs once, so drawing the form again doesn't move the clock: a meal begun at
  // 22:05 and saved at 22:07 keeps 22:05.
  const [opened] = useState(() => newMealFields(params.date));
  const initial = entryDetails
    ? { ...opened, time: entryDetails.log_time, note: entryDetails.notes ?? '' }
    : opened;
  // Keeps the unsaved note as it was when the editor opened: the note of a save that fails later must not appear here.
  const [unsaved] = useState(useSelector(getUnsavedMealNote));
  // A stored meal is matched by its id, whatever day the form shows. A new meal has no id, so it
  // is matched by day: a note kept for "07-03-2026" appears once that date is picked.
  const unsavedOn = (day: string) =>
    unsaved?.meal === (entryDetails?.id ?? day) ? unsaved : undefined;
  // Undefined until the member changes the contents; until then they follow the store.
  const [chosen, setChosen] = useState<MealContents>();
  const contents = chosen ?? contentsOf(entryDetails);
  // The first change starts from the contents on screen, because `now` is still undefined; later
  // ones start from the result of the one before. Two presses on "Greens +1" before a redraw
  // therefore give 2, not 1. From the first change on, the store no longer affects types, lean or
  // portions.
  const setContents = (change: (now: MealContents) => MealContents) =>
    setChosen((now = contents) => change(now));
  // A blank new meal moves to the new day at midnight, unless it was opened for a certain day of the history.
  const isNewOfToday = !entryDetails && !params.date;
  // An offered note counts as content, so a new meal that shows one is not blank.
  const isBlank =
    isNewOfToday && !unsavedOn(initial.date) && isSameContents(contents, contentsOf());
  const form = useDateTimeNote(initial, isBlank);
  const { date, time } = form.values;
  const offered = unsavedOn(date);
  // What the member typed wins, even when it is empty: a cleared note must not bring the offered
  // one back. Until then the offered note comes before the stored one, and an empty offer falls
  // through to the form's own value.
  const note = (!form.isNoteChanged && offered?.notes) || form.values.note;
  const entered = { id: entryDetails?.id, date, time, notes: note, ...contents };

  // An offered note that differs from the stored one counts as a change, so Save is enabled at
  // once and the note can be stored with a single press.
  const isUnchanged =
    note === (entryDetails?.notes ?? '') && isSameContents(contents, contentsOf(entryDetails));
  // A meal needs at least one type. Beyond that, a stored meal needs a change, and a new one waits
  // while the tracker is loading, which includes the time in which another new meal is being
  // added.
  const isBlocked = contents.types.length === 0 || (entryDetails ? isUnchanged : isBusy);
  // Picking a date, or changing the time of a stored meal, enables Save whatever else the form contains.
  const isMoved =
    form.isDatePicked ||
    (entryDetails !== undefined && formatAMPM(time) !== formatAMPM(initial.time));

  // Drops only the note that belongs to the meal or day now in the form; one kept for a different
  // day stays in the store.
  const forgetOffered = () => {
    if (offered) dispatch(FORGET_UNSAVED_NOTE(offered.meal));
  };

  useFormHeader({
    disabled: isBlocked && !isMoved,
    // The offered note is forgotten before the save is handed over. In the opposite order, a save
    // that failed at once could have its newly kept note removed, since both go by the same meal.
    onSubmit: () => {
      Keyboard.dismiss();
      forgetOffered();
      handleEditPress({ ...entered, entryDetails });
      close();
    },
    // Closing also gives up the offered note, so it is offered once and not at each later opening.
    // The cancel callback is optional and gets the values without `entryDetails`.
    onCancel: () => {
      forgetOffered();
      handleCancelPress?.(entered);
      close();
    },
  });

  return (
    <>
      <DateTimeFields
        form={form}
        dateFormat={mealDetailsData.dateFormat}
        isTodayOnly={!isHistoryEntry}
        minutesInterval={entryDetails ? 5 : 1}
      />
      <FormTitle role="heading">{t('trackers.meal.mealType')}</FormTitle>
      <Chips>
        {types().map(({ value, title }) => (
          <MealTypeOption
            key={value}
            title={title}
            isSelected={contents.types.includes(value)}
            isMeal={isRealMealType(value)}
            onPress={() => setContents((now) => toggleType(now, value))}
          />
        ))}
      </Chips>
      <FormTitle role="heading">{t('trackers.meal.additionalValues')}</FormTitle>
      <ValueRows>
        {contents.types.includes(MealEntryType.Verdalo) && (
          <LeanValue
            value={contents.lean_type}
            setValue={(lean_type) => setContents((now) => ({ ...now, lean_type }))}
          />
        )}
        {consumables.map(({ name }) => (
          <AdditionalValue
            key={name}
            title={t(`trackers.meal.${name}`)}
            value={contents[name]}
            setValue={(change) => setContents((now) => ({ ...now, [name]: change(now[name]) }))}
          />
        ))}
      </ValueRows>
      <TitledNoteField
        title={t('trackers.meal.notes').replace(/:$/, '')}
        tracker={trackerWord(mealDetailsData)}
        placeholder={t('trackers.meal.notesPlaceholder')}
        fieldValue={note}
        onChange={(text) => form.change({ note: text })}
        maxLength={LONGEST_NOTE}
      />
    </>
  );
}
