import { useSettingsMeasurementsList } from '@/app/member/units/hooks';
import { i18nService } from '@/core/i18n/i18nService';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import type { TrackerWord } from '@/ui/testIDs/healthyHabitsLog';
import { testIDs } from '@/ui/testIDs/testIDs';
import { ValueRow } from './ValueRow';

interface UnitsRowProps {
  tracker: TrackerWord;
  /** The screen on which the units were changed, for analytics. */
  screenName: string;
}

/** Shows the member's units. A press on them leads to where they are changed. */
export function UnitsRow({ tracker, screenName }: UnitsRowProps) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation();
  const { measurementsList } = useSettingsMeasurementsList();
  return (
    <ValueRow
      label={t('trackers.weight.settings.unitOfMeasure')}
      value={measurementsList}
      onPress={() => navigate(screens.Units, { screenName })}
      testID={testIDs.healthyHabitsLog(tracker).unitOfMeasure}
    />
  );
}
