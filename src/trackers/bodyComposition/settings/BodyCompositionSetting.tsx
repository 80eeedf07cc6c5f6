/*
 * Shows the body composition settings: a switch for each part that the My Journey tile can show, a
 * row leading to the units, and on iOS the rows about Apple Health. The switches keep their state
 * locally and write it to `syncStorage` when the screen loses focus. The tile reads the same keys
 * when it renders, so storage is the one link between the two.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useSettingsMeasurementsList } from '@/app/member/units/hooks';
import { useUnitsAtEachVisit } from '@/app/member/units/knownUnits';
import { isIos } from '@/core/configuration/operatingSystem';
import { i18nService } from '@/core/i18n/i18nService';
import { KELVORA_KEYS, syncStorage } from '@/core/storage/syncStorage';
import { Logger } from '@/core/telemetry/Logger';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { SwitchRow } from '@/trackers/settings/SwitchRow';
import { SettingsPage } from '@/trackers/settings/settingsParts';
import { ValueRow } from '@/trackers/settings/ValueRow';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { Integrations } from './Integrations';

const ids = testIDs.bodyComposition;

/**
 * The keys hold the opposite of what the switch shows: true means hidden. The tile has its own
 * list with the same three keys, so a part added here needs a box there too.
 */
const partSwitches = [
  {
    isHiddenKey: KELVORA_KEYS.BC_BMI_IS_NOT_ACTIVE,
    label: 'bodyComposition.showBmi',
    whileHidden: 'bodyComposition.accessibility.disableBmi',
    whileShown: 'bodyComposition.accessibility.enableBmi',
    testID: ids.showBmiSwitch,
  },
  {
    isHiddenKey: KELVORA_KEYS.BC_BODY_FAT_IS_NOT_ACTIVE,
    label: 'bodyComposition.showBodyFat',
    whileHidden: 'bodyComposition.accessibility.disableBodyFat',
    whileShown: 'bodyComposition.accessibility.enableBodyFat',
    testID: ids.showBodyFatSwitch,
  },
  {
    isHiddenKey: KELVORA_KEYS.BC_LEAN_BODY_MASS_IS_NOT_ACTIVE,
    label: 'bodyComposition.showLeanBodyMass',
    whileHidden: 'bodyComposition.accessibility.disableLeanBodyMass',
    whileShown: 'bodyComposition.accessibility.enableLeanBodyMass',
    testID: ids.showLeanBodyMassSwitch,
  },
] as const;

/** Shows or hides a part on My Journey. The choice is stored on the phone when the member leaves the screen. */
function PartSwitch({ part }: { part: (typeof partSwitches)[number] }) {
  const { t } = i18nService.useTranslation();
  // Read once, when the switch mounts. A stored true gives `isShown` false, and leaving the screen
  // then writes `!false`, so an untouched switch stores what it read.
  const [isShown, setIsShown] = useState(() => !syncStorage.getBool(part.isHiddenKey));
  const store = useLatestHandler(() => {
    syncStorage.setBool(part.isHiddenKey, !isShown).catch(Logger.error);
  });
  // `store` is returned, not called, so it runs as the effect's cleanup on blur or unmount.
  // `useCallback` keeps the effect from being renewed at each render, which would write to storage
  // at every toggle. With no dependencies the effect holds the `store` of the first render, so
  // that one has to see the latest `isShown`.
  useFocusEffect(useCallback(() => store, []));

  return (
    <SwitchRow
      label={t(part.label)}
      value={isShown}
      onValueChange={setIsShown}
      accessibilityLabel={t(isShown ? part.whileShown : part.whileHidden)}
      testID={part.testID}
    />
  );
}

export function BodyCompositionSetting() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const { measurementsList } = useSettingsMeasurementsList();
  useUnitsAtEachVisit();

  return (
    <SettingsPage>
      {partSwitches.map((part) => (
        <PartSwitch key={part.isHiddenKey} part={part} />
      ))}
      <ValueRow
        label={t('bodyComposition.unitsOfMeasure')}
        value={measurementsList}
        onPress={() => navigate(screens.Units, { screenName: 'account_settings' })}
        testID={ids.unitsOfMeasure}
      />
      {isIos() && <Integrations />}
    </SettingsPage>
  );
}
