/*
 * Shows the member's height in the weight settings and opens the sheet that changes it. The sheet
 * gets the setter of its own visibility, so it can close itself, and this component takes no part
 * in saving.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getIsImperial } from '@/app/member/units/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { getAppleHealthIsActive } from '@/trackers/motion/selectors';
import { SettingValue } from '@/trackers/settings/SettingValue';
import { SettingLabel, SettingRow, SettingsGroup } from '@/trackers/settings/settingsParts';
import { getStoredHeight, heightText } from '@/trackers/weight/height/height';
import { SelectHeightModal } from '@/trackers/weight/height/SelectHeightModal';
import { getWeightProfileIsLoading } from '@/trackers/weight/selectors';
import { SavingIndicator } from '@/ui/loading/SavingIndicator';

/** Today's "Set height" leads here. While Apple Health is connected, the height is changed there. */
export function HeightSetting() {
  const { t } = i18nService.useTranslation();
  // Without a height to show, heightText gives null or undefined, and the row offers the word for
  // adding one instead.
  const height = heightText(useSelector(getStoredHeight), useSelector(getIsImperial));
  const isSynced = useSelector(getAppleHealthIsActive);
  // Loading the profile and saving a height set the same flag, so the indicator replaces the value
  // in both cases and the row can't be pressed meanwhile.
  const isLoading = useSelector(getWeightProfileIsLoading);
  const [isModalShown, setIsModalShown] = useState(false);

  const label = t('trackers.weight.settings.height');
  return (
    <SettingsGroup>
      <SettingRow>
        <SettingLabel>{label}</SettingLabel>
        {isLoading ? (
          <SavingIndicator />
        ) : (
          <SettingValue
            name={label}
            value={height ?? t('trackers.hydration.add')}
            disabled={isSynced}
            onPress={() => setIsModalShown(true)}
          />
        )}
      </SettingRow>
      <SelectHeightModal
        visible={isModalShown}
        setVisible={setIsModalShown}
        screenName="weight_settings"
      />
    </SettingsGroup>
  );
}
