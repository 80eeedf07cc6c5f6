/*
 * Fills the shared invitation with the texts and test IDs for motion; `props` are spread first, so
 * the values set here win over any of the same name.
 */
import { i18nService } from '@/core/i18n/i18nService';
import { InvitationTile } from '@/trackers/tile/InvitationTile';
import type { TileProps } from '@/trackers/tile/tileParts';
import { testIDs } from '@/ui/testIDs/testIDs';

export function MotionTrackerDisabled(props: TileProps) {
  const { t } = i18nService.useTranslation();
  return (
    <InvitationTile
      {...props}
      habit="motion"
      title={t('trackers.motion.start')}
      description={t('trackers.motion.trackYourSteps')}
      testIds={testIDs.motionTracker.trackerTile}
    />
  );
}
