/*
 * Renders the settings row that shows the stored TEE value, with a note beneath it. One selector
 * decides whether anything is rendered, the other supplies both the text of the row and the
 * destination of a press. Nothing is saved from here.
 */
import { useSelector } from 'react-redux';
import { getUserTEE } from '@/app/member/journeyProfile/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { getCountsCalories } from '@/trackers/meal/getCountsCalories';
import { SettingNote } from '@/trackers/settings/settingsParts';
import { ValueRow } from '@/trackers/settings/ValueRow';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';

const ids = testIDs.mealTracker.mealSettings.firstMealTime;

/** The calories that the member spends in a day, for the plans that count them. */
export function ManageTEE() {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const countsCalories = useSelector(getCountsCalories);
  const tee = useSelector(getUserTEE);

  // Stands after the hooks, since React needs the same hooks on each render. A `tee` of 0 or
  // undefined counts as not calculated and opens TeeDetails, while 1850 opens TeeResult with `{
  // tee: 1850 }`.
  if (!countsCalories) return null;
  return (
    <>
      <ValueRow
        label={t('journey.tee.header')}
        labelId={ids.label}
        value={
          tee ? t('journey.tee.caloriesCount', { count: tee }) : t('journey.tee.calculateYourTee')
        }
        onPress={() => (tee ? navigate(screens.TeeResult, { tee }) : navigate(screens.TeeDetails))}
        testID={ids.button}
      />
      <SettingNote>{t('journey.tee.toSustainAnTrimora')}</SettingNote>
    </>
  );
}
