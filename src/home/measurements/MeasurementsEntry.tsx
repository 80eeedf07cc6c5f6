/*
 * Runs the form for one measurement of a body part, whether new or already stored. The route says
 * which of the two it is, and the store supplies the newest copy of a stored entry. Saving and
 * deleting first report to telemetry and then dispatch an action, which does the actual request.
 * Limits, labels and the value field all follow the member's units, which may become known only
 * after the form has opened.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import {
  ADD_BODY_PART_ENTRY,
  DELETE_BODY_PART_ENTRY,
  EDIT_BODY_PART_ENTRY,
} from '@/app/member/journeyProfile/actions';
import type { JourneyProfileSlice } from '@/app/member/journeyProfile/reducer';
import { getBodyPartEntry } from '@/app/member/journeyProfile/selectors';
import { getAreUnitsKnown } from '@/app/member/units/selectors';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { BodyEntryForm, type BodyEntryValues } from '@/trackers/bodyLog/BodyEntryForm';
import { ChangeUnitsButton } from '@/trackers/entry/ChangeUnitsButton';
import { sendEntry } from '@/trackers/entry/saveEntry';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';
import { testIDs } from '@/ui/testIDs/testIDs';
import { BodyParts, getBodyPartTitle } from './bodyParts';
import { useLengths } from './useLengths';

const ids = testIDs.journey.bodyMeasurements.history.addEditForm;

/** Adds, changes or deletes one day's measurement of a body part. */
export function MeasurementsEntry({ route: { params } }: ScreenProps<'MeasurementsEntry'>) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const close = useCloseScreen();
  // The limits go with the unit: the tests expect 0.1 to 999.9 for inches and 0.3 to 2539.7 for
  // centimetres.
  const { unit, valueField, min, max, texts } = useLengths();
  const areUnitsKnown = useSelector(getAreUnitsKnown);
  // Stays undefined while the units are a guess, and is set once. Later changes of the units don't
  // touch it.
  const [firstKnownUnit, setFirstKnownUnit] = useState<typeof unit>();
  const [isDeleting, setIsDeleting] = useState(false);
  // Setting state while rendering makes React render again at once, before the form appears with
  // an outdated key. If inches were guessed and centimetres turn out to be right, the key goes
  // from "in" to "cm" and the form starts afresh; if inches were right, the key stays the same.
  if (areUnitsKnown && !firstKnownUnit) setFirstKnownUnit(unit);

  const bodyPart = BodyParts[params.bodyPart];
  const title = getBodyPartTitle(params.bodyPart);
  const opened = params.isNewEntry ? undefined : params.initialValue;
  const find = (state: JourneyProfileSlice) =>
    opened && getBodyPartEntry(state, bodyPart, opened.log_date);
  // The store comes first, since the entry may have changed after the route received its copy.
  // That copy serves if the store has no such entry. For a new entry both are undefined, and this
  // is what makes the form add instead of edit.
  const stored = useSelector(find) ?? opened;

  // The date is the moment of the action, not the day of the measurement. The text goes out as the
  // form gives it, so "30." isn't turned into 30.
  const report = (action: 'add' | 'edit' | 'delete', text: string | null) =>
    tealium.trackEvent('user_data', {
      screen_name: 'body_measurements',
      data_type: title.toLowerCase(),
      original_value: stored?.[valueField] ?? null,
      set_value: text,
      unit,
      action,
      date: timeProcessing.formatToLocaleTime(new Date()),
    });

  // An edit carries two days: the stored one finds the entry and the one in the entry replaces it.
  // Moving March 5 to March 4 sends the date 2026-03-05 with the log_date 2026-03-04. The value
  // isn't converted; is_imperial tells how to read it.
  const save = ({ day, value, text }: BodyEntryValues) => {
    const entry = { log_date: day, value, is_imperial: unit === 'in' };
    report(stored ? 'edit' : 'add', text);
    return sendEntry(
      dispatch,
      stored
        ? EDIT_BODY_PART_ENTRY.TRIGGER({ bodyPart, date: stored.log_date, entry })
        : ADD_BODY_PART_ENTRY.TRIGGER({ bodyPart, entry }),
    );
  };

  // The close function travels with the action instead of being called here, so the form stays
  // open, marked as deleting, when the request starts.
  const remove = (date: string) => {
    setIsDeleting(true);
    report('delete', null);
    dispatch(DELETE_BODY_PART_ENTRY.TRIGGER({ bodyPart, date, onComplete: close }));
  };

  // A stored value of 0 or none leaves the field empty. The maximum itself is still accepted, as
  // only a larger value is a fault.
  return (
    <BodyEntryForm
      // Remounts the form if the units turn out to differ from the guessed ones: a number typed for one unit doesn't
      // count in another. When the member changes the units, the typed number stays.
      key={firstKnownUnit ?? unit}
      stored={
        stored && {
          day: stored.log_date,
          isDeleting,
          // Uses the stored day, not one newly picked in the form, because the entry is still
          // filed under the stored day.
          onDelete: () => remove(stored.log_date),
          buttonId: ids.deleteButton,
        }
      }
      startValue={stored?.[valueField] || undefined}
      field={{
        label: `${title}:`,
        unit: t(texts.unit),
        placeholder: '---.-',
        maxLength: 6,
        labelId: ids.valueName,
        inputId: ids.valueInput,
        unitId: ids.valueUnit,
      }}
      minimum={min}
      findFault={(value) => (value > max ? t(texts.tooLong) : undefined)}
      dependsOnUnits
      onSave={save}
    >
      <ChangeUnitsButton testId={testIDs.settings.settingsUOM} />
    </BodyEntryForm>
  );
}
