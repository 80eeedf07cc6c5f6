/*
 * Lets the member choose between imperial and metric units, and reports the choice or the leaving
 * without one. A tap sends the event, keeps the choice locally and dispatches the change. The
 * local choice is marked only while the store says that a change is running; after that the store
 * decides.
 */
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { withMembership } from '@/app/member/profile/withMembership';
import { EDIT_UNITS_SETTINGS } from '@/app/member/units/actions';
import { useUnitsAtEachVisit } from '@/app/member/units/knownUnits';
import { Measurements } from '@/app/member/units/measurements';
import { getAreUnitsChanging, getUnitsOfMeasurement } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { testIDs } from '@/ui/testIDs/testIDs';
import { ChoiceRow } from './ChoiceRow';
import { ChoiceSheet } from './ChoiceSheet';

export interface UnitsRouteParams {
  /** The screen that opened the sheet, as analytics events name it. */
  screenName?: string;
}

/**
 * Merges the `Units` route into the shared parameter list, which gives `route` its type below.
 */
declare module '@/ui/navigation/ScreenParameters' {
  interface ScreenParameters {
    Units: UnitsRouteParams | undefined;
  }
}

/** The sheet on which the member chooses the unit system. */
export function UnitsSettings({ route }: ScreenProps<'Units'>) {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();

  const units = useSelector(getUnitsOfMeasurement);
  // Doesn't follow the store: going from imperial to metric and back sends `original_value`
  // imperial both times.
  const [unitsAtOpening] = useState(units);
  // Not cleared after saving, because `reportLeaving` uses it to know that a choice was made.
  const [chosen, setChosen] = useState<Measurements>();
  const isSaving = useSelector(getAreUnitsChanging);
  // `chosen` alone wouldn't do: after a failed save it still holds the refused system.
  const selected = isSaving && chosen ? chosen : units;
  useUnitsAtEachVisit();

  const report = (action: 'edit' | 'dismiss' | 'abandon', newUnits: Measurements | null) =>
    tealium.trackEvent(
      'user_preference',
      withMembership({
        action,
        preference_type: 'unit_of_measurement',
        screen_name: route.params?.screenName,
        original_value: unitsAtOpening,
        set_value: newUnits,
      }),
    );

  // Leaving after a choice sends nothing more, as "edit" has already gone out.
  const reportLeaving = (action: 'dismiss' | 'abandon') => {
    if (!chosen) report(action, null);
  };

  // The marked row is disabled, so `system` differs from the marked one. Metric dispatches false.
  const select = (system: Measurements) => {
    report('edit', system);
    setChosen(system);
    dispatch(EDIT_UNITS_SETTINGS.TRIGGER(system === Measurements.IMPERIAL));
  };

  return (
    <ChoiceSheet title={t('profile.tiles.settings.units.units')} onClose={reportLeaving}>
      {[Measurements.IMPERIAL, Measurements.METRIC].map((system) => (
        <ChoiceRow
          key={system}
          title={t(`profile.tiles.settings.units.${system}List`)}
          caption={t(`profile.tiles.settings.units.${system}`)}
          isSelected={selected === system}
          isSaving={isSaving}
          onSelect={() => select(system)}
          testId={testIDs.settings.settingsUOM}
        />
      ))}
    </ChoiceSheet>
  );
}
