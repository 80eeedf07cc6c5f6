/*
 * Shows the member's weight, the weight lost and a button for a new entry, or a placeholder as
 * long as the data is not known. Two selectors decide between these: whether the data is known
 * picks tile or placeholder, and whether something is loading picks between a waiting and a failed
 * placeholder, or lays a cover over the tile. Presses go to the handlers from `useTileActions`.
 */
import { useSelector, useStore } from 'react-redux';
import { i18nService } from '@/core/i18n/i18nService';
import { useNewestHealthWeight } from '@/trackers/health/useNewestHealthWeight';
import { MissingBlock } from '@/trackers/tile/MissingBlock';
import { OutlinedTile, TileCover } from '@/trackers/tile/tileParts';
import {
  CREATE_WEIGHT_PROFILE,
  GET_WEIGHT_ENTRIES,
  GET_WEIGHT_GRAPH_ENTRIES,
} from '@/trackers/weight/actions';
import { getWeightGraphEntriesLoading } from '@/trackers/weight/graphSelectors';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import {
  getIsWeightProfileKnown,
  getWeightEntriesLoading,
  getWeightGoalLoading,
  getWeightLogState,
  getWeightProfileIsLoading,
} from '@/trackers/weight/selectors';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { SmallBodyText } from '@/ui/text/textVariants';
import { Pressable } from '@/ui/touch/Pressable';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { useStartingWeightChoice } from './useStartingWeightChoice';
import { useTileActions } from './useTileActions';
import { WeightLost } from './WeightLost';
import { WeightTileGraphsBlock } from './WeightTileGraphsBlock';

/**
 * Goes to the placeholder only; the tile's own height comes from its content.
 */
const TILE_HEIGHT = 210;

/**
 * One running request is enough. The goal counts here but not in `getIsTileKnown`, so loading it
 * can cover the tile, while lacking it does not hold the tile back.
 */
const getIsTileLoading = (state: WeightLogSlice) =>
  getWeightProfileIsLoading(state) ||
  getWeightGraphEntriesLoading(state) ||
  getWeightEntriesLoading(state) ||
  getWeightGoalLoading(state);

/** The entries bring the weight, the graph the healthy range, and the profile the starting weight. */
function getIsTileKnown(state: WeightLogSlice): boolean {
  // `isKnown` outlasts a failed reload, so a tile that has been shown does not fall back to the
  // placeholder because of one.
  const { weightEntries, weightGraphEntries, weightProfile } = getWeightLogState(state);
  return weightEntries.isKnown && weightGraphEntries.isKnown && weightProfile.isKnown;
}

/** The weight on the My Journey tab. Other code loads what it shows; the tile itself does so only on a retry. */
export function WeightTrackerTile() {
  const { t } = i18nService.useTranslation();
  const { dispatch, getState } = useStore<WeightLogSlice>();
  const isLoading = useSelector(getIsTileLoading);
  const isKnown = useSelector(getIsTileKnown);
  const [startingWeightIsOn] = useStartingWeightChoice();
  const { openWeightLog, openNewEntry } = useTileActions();
  useNewestHealthWeight();

  // Reads the store at the time of the press, so that a profile that has arrived in the meantime
  // is not created again.
  const retry = () => {
    dispatch(GET_WEIGHT_ENTRIES.TRIGGER());
    dispatch(GET_WEIGHT_GRAPH_ENTRIES.TRIGGER());
    if (!getIsWeightProfileKnown(getState())) dispatch(CREATE_WEIGHT_PROFILE());
  };

  // Keep the hooks above this return, since React needs the same hooks in each render. Data that
  // is neither known nor loading counts as failed, which offers the retry.
  if (!isKnown) {
    return (
      <MissingBlock
        title={t('trackers.weight.currentWeight')}
        height={TILE_HEIGHT}
        hasFailed={!isLoading}
        onRetry={retry}
      />
    );
  }
  // The tile and the link inside it share one handler, so both open the weight log.
  return (
    <OutlinedTile
      onPress={openWeightLog}
      {...accessibilityProdOrQA({
        testId: testIDs.weightTracker.trackerTile.container,
        accessible: false,
      })}
    >
      <Pressable role="link" onPress={openWeightLog}>
        <WeightTileGraphsBlock />
        <WeightLost startingWeightIsOn={startingWeightIsOn} />
      </Pressable>
      <OutlinedButton onPress={withSingleTap(openNewEntry)}>
        <SmallBodyText weight="medium">{` ${t('trackers.weight.logWeight')}`}</SmallBodyText>
      </OutlinedButton>
      {isLoading && <TileCover />}
    </OutlinedTile>
  );
}
