/*
 * Turns the values of an entry form into store triggers for one body-composition part and pairs
 * each trigger with a `user_data` event. Adding and editing go through `sendEntry` and hand its
 * outcome back to the caller, while deleting dispatches directly and leaves closing the screen to
 * the trigger's `onComplete`. The three actions share the part's name and the member's unit
 * setting.
 */
import { useDispatch, useSelector } from 'react-redux';
import { getIsImperial } from '@/app/member/units/selectors';
import { tealium } from '@/core/telemetry/tealium';
import type { DataLayer } from '@/platform/tagManagement/types';
import {
  ADD_BODY_COMPOSITION_PART_ENTRY,
  DELETE_BODY_COMPOSITION_PART_ENTRY,
  EDIT_BODY_COMPOSITION_PART_ENTRY,
} from '@/trackers/bodyComposition/actions';
import type { BodyCompositionRecord } from '@/trackers/bodyComposition/api';
import {
  type BodyCompositionModel,
  getBodyCompositionPartName,
  getBodyCompositionTealiumName,
  getBodyCompositionTealiumScreen,
} from '@/trackers/bodyComposition/parts';
import { getValue, isLeanMass } from '@/trackers/bodyComposition/values';
import type { BodyEntryValues } from '@/trackers/bodyLog/BodyEntryForm';
import { readStoredDate } from '@/trackers/entry/entryDates';
import { sendEntry } from '@/trackers/entry/saveEntry';
import { EntrySourceModel } from '@/trackers/entry/vocabulary';
import { useCloseScreen } from '@/ui/navigation/useCloseScreen';

/** Adds, edits and deletes a part's entries. Each action is reported to analytics at once, whatever its outcome. */
export function useEntryActions(part: BodyCompositionModel) {
  const dispatch = useDispatch();
  const close = useCloseScreen();
  const isImperial = useSelector(getIsImperial);
  const bodyCompositionPart = getBodyCompositionPartName(part);

  // `properties` is spread last, so a key in it would replace a common one of the same name.
  const report = (action: 'add' | 'edit' | 'delete', date: Date, properties: DataLayer) =>
    tealium.trackEvent('user_data', {
      data_type: getBodyCompositionTealiumName(part),
      screen_name: getBodyCompositionTealiumScreen(part),
      action,
      date: date.toISOString(),
      ...properties,
    });

  // Lean mass is sent with its unit, as its number may mean pounds or kilograms. For the other
  // parts `false` is spread, which adds no key.
  const entryOf = ({ day, value }: BodyEntryValues) => ({
    log_date: day,
    value,
    source: EntrySourceModel.manual,
    ...(isLeanMass(part) && { is_imperial: isImperial }),
  });

  const add = (values: BodyEntryValues) => {
    const outcome = sendEntry(
      dispatch,
      ADD_BODY_COMPOSITION_PART_ENTRY.TRIGGER({ bodyCompositionPart, entry: entryOf(values) }),
    );
    report('add', new Date(), {
      app_type: EntrySourceModel.manual,
      original_value: 'null',
      set_value: String(values.value),
    });
    return outcome;
  };

  const edit = (record: BodyCompositionRecord, values: BodyEntryValues) => {
    // `record.log_date` finds the entry under its stored day, while the new day travels inside
    // `entry`. That is how an edit can move an entry to another day.
    const outcome = sendEntry(
      dispatch,
      EDIT_BODY_COMPOSITION_PART_ENTRY.TRIGGER({
        bodyCompositionPart,
        date: record.log_date,
        entry: entryOf(values),
      }),
    );
    report('edit', values.date, {
      original_value: String(getValue(part, record, isImperial)),
      set_value: String(values.value),
    });
    return outcome;
  };

  const remove = (record: BodyCompositionRecord) => {
    const date = record.log_date;
    // The saga calls `onComplete` after its reload, even if the request has failed, so the screen
    // closes either way.
    dispatch(
      DELETE_BODY_COMPOSITION_PART_ENTRY.TRIGGER({ bodyCompositionPart, date, onComplete: close }),
    );
    // The event carries the day of the deleted entry, not the moment of deletion, and the record's
    // own source, which needn't be manual.
    report('delete', readStoredDate(date), {
      app_type: record.source,
      original_value: String(getValue(part, record, isImperial)),
      set_value: null,
    });
  };

  return { add, edit, remove };
}
