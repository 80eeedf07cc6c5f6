/*
 * Fills the shared invitation tile with the meal tracker's texts and test IDs. The caller's props
 * are spread last, so they win where names coincide.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { InvitationTile } from '@/trackers/tile/InvitationTile';
import type { TileProps } from '@/trackers/tile/tileParts';
import { testIDs } from '@/ui/testIDs/testIDs';

export function MealNonTrackingTile(props: TileProps) {
  const { t } = i18nService.useTranslation();
  return (
    <InvitationTile
      habit="meal"
      title={t('trackers.meal.trackYourMeals')}
      description={t('trackers.meal.work')}
      testIds={testIDs.mealTracker.tile}
      {...props}
    />
  );
}
