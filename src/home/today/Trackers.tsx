/*
 * Lays out the tracker tiles of the Today tab, then the journal if the remote configuration shows
 * it, and the partner card last. Each tile gets its own opener, told that the press comes from
 * 'today'. The hook beside it tells the parent when to keep placeholders up, by combining the
 * loading states of meals and motion.
 */
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getRemoteConfigShowJournaling } from '@/app/member/remoteConfig/selectors';
import { i18nService } from '@/core/i18n/i18nService';
import { JournalBlock } from '@/trackers/journal/JournalBlock';
import type { MealTrackerSlice } from '@/trackers/meal/reducer';
import { getNewMealTrackerHasFailed, getNewMealTrackerIsLoading } from '@/trackers/meal/selectors';
import { MealTile } from '@/trackers/meal/tile/MealTile';
import { useOpenMealTracker } from '@/trackers/meal/tile/useOpenMealTracker';
import type { MotionSlices } from '@/trackers/motion/reducer';
import { getMotionTrackerGoal, getMotionTrackerIsLoading } from '@/trackers/motion/selectors';
import { MotionTile } from '@/trackers/motion/tile/MotionTile';
import { useOpenMotionTracker } from '@/trackers/motion/tile/useOpenMotionTracker';
import { useOpenWaterTracker } from '@/trackers/water/tile/useOpenWaterTracker';
import { WaterTile } from '@/trackers/water/tile/WaterTile';
import { Text } from '@/ui/text/Text';
import { PartnerCard } from './PartnerCard';

const Section = styled.View`
  margin: ${({ theme }) => theme.spacer}px ${({ theme }) => theme.spacer}px 0;
`;

const Title = styled(Text).attrs({ role: 'heading', size: 'large', weight: 'bold' })`
  margin-bottom: ${({ theme }) => theme.spacer}px;
`;

const Journal = styled.View`
  margin-top: ${({ theme }) => theme.spacer / 2}px;
`;

/** True while today's meals or daily goals load. Without them, no placeholder can know how high its tile will be. */
export function useAreTileSizesLoading(): boolean {
  // A failed meal request ends the wait even if its loading flag is still set, or the placeholders
  // would never go. Motion counts only while no goal is known: with a goal of 6000 in the store, a
  // refresh leaves the tiles on screen, while with 0 it brings the placeholders back. The selector
  // returns a boolean, so the component rerenders for it only when the answer flips.
  return useSelector(
    (state: MealTrackerSlice & MotionSlices) =>
      (getNewMealTrackerIsLoading(state) && !getNewMealTrackerHasFailed(state)) ||
      (getMotionTrackerIsLoading(state) && getMotionTrackerGoal(state) === 0),
  );
}

export function Trackers() {
  const { t } = i18nService.useTranslation();
  // Read from the store, so the journal appears or disappears as soon as the configuration there
  // changes.
  const showJournaling = useSelector(getRemoteConfigShowJournaling);
  const openMealTracker = useOpenMealTracker('today');
  const openWaterTracker = useOpenWaterTracker('today');
  const openMotionTracker = useOpenMotionTracker('today');
  return (
    <Section>
      <Title>{t('today.tracking')}</Title>
      <MealTile onPress={openMealTracker} />
      <WaterTile onPress={openWaterTracker} />
      <MotionTile onPress={openMotionTracker} />
      {showJournaling && (
        <Journal>
          <JournalBlock />
        </Journal>
      )}
      <PartnerCard />
    </Section>
  );
}
