/*
 * Shows the body composition tile and loads its data. Mounting dispatches the trigger action, and
 * the selectors then decide what is drawn: a placeholder while loading with nothing to show, or
 * else the boxes, with a cover during a reload and a retry after a failure. Which boxes appear
 * depends on the flags that the settings screen writes to `syncStorage`. Every tap ends in `open`,
 * which navigates to the chosen part.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { withMembership } from '@/app/member/profile/withMembership';
import { TodayCtaFlags } from '@/app/member/todayCtaFlags';
import { i18nService } from '@/core/i18n/i18nService';
import { KELVORA_KEYS, syncStorage } from '@/core/storage/syncStorage';
import { Logger } from '@/core/telemetry/Logger';
import { tealium } from '@/core/telemetry/tealium';
import { GET_BODY_COMPOSITION_WITH_SYNC } from '@/trackers/bodyComposition/actions';
import { getPartLinkEvent } from '@/trackers/bodyComposition/partLinkEvent';
import { BodyCompositionModel } from '@/trackers/bodyComposition/parts';
import {
  getIsBodyCompositionEmpty,
  getIsBodyCompositionLoading,
  getIsBodyCompositionMissing,
} from '@/trackers/bodyComposition/selectors';
import { OutlinedTile, TileCover, TilePlaceholder } from '@/trackers/tile/tileParts';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { Icon } from '@/ui/icons/Icon';
import { screens } from '@/ui/navigation/screens';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { testIDs } from '@/ui/testIDs/testIDs';
import { accessibilityProdOrQA } from '@/ui/testIDs/testProps';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { spacers } from '@/ui/theme/spacing';
import { Pressable } from '@/ui/touch/Pressable';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import {
  BmiBodyCompositionPart,
  FatPercentageBodyCompositionPart,
  LeanMassBodyCompositionPart,
} from './partBoxes';

const ids = testIDs.journey.bodyComposition;

/**
 * The order here is the order on the tile. The flags are inverted: a stored true leaves the box
 * out.
 */
const boxes = [
  { isHiddenKey: KELVORA_KEYS.BC_BMI_IS_NOT_ACTIVE, Box: BmiBodyCompositionPart },
  { isHiddenKey: KELVORA_KEYS.BC_BODY_FAT_IS_NOT_ACTIVE, Box: FatPercentageBodyCompositionPart },
  { isHiddenKey: KELVORA_KEYS.BC_LEAN_BODY_MASS_IS_NOT_ACTIVE, Box: LeanMassBodyCompositionPart },
];

const TitleRow = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
`;

const BoxRow = styled.View`
  flex-direction: row;
  column-gap: ${spacers.small}px;
  margin-top: ${spacers.medium}px;
`;

/** Shown below the boxes after a failed load: their dashes alone would say that there are no values. */
const Failure = styled(NotLoaded)`
  padding-bottom: 0;
`;

/** The latest values on the My Journey tab. */
export function BodyCompositionTile() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch();
  const { navigate } = useNavigation(true);
  // Can be undefined when there is no current user. `open` then skips the Today flag but still
  // navigates.
  const userId = useSelector(getCurrentUser)?.userId;
  const isLoading = useSelector(getIsBodyCompositionLoading);
  const isEmpty = useSelector(getIsBodyCompositionEmpty);
  const isMissing = useSelector(getIsBodyCompositionMissing);

  // Runs once per mount, as `dispatch` is stable. The retry below dispatches the same action, so
  // both take the same path through the store.
  useEffect(() => {
    dispatch(GET_BODY_COMPOSITION_WITH_SYNC.TRIGGER());
  }, [dispatch]);

  const open = (bcPart: BodyCompositionModel) => {
    // The member has found body composition, so Today doesn't need to suggest it any more.
    if (userId && !TodayCtaFlags.getBodyCompositionCTAIsActiveFromStorage(userId)) {
      // Not awaited: a failed write is logged and doesn't hold up the navigation. The check above
      // avoids writing again once the flag is set.
      TodayCtaFlags.setBodyCompositionCTAIsActiveToStorage(userId, true).catch(Logger.error);
    }
    navigate(screens.BodyComposition, { bcPart });
  };
  // Shared by the tile and its title row, so a tap outside the boxes opens BMI, even when the BMI
  // box is hidden. Such a tap sends no tracking event.
  const openFirstPart = withSingleTap(() => open(BodyCompositionModel.bmi));
  // Handed to the boxes without `withSingleTap`, because `PartBox` wraps its own press handler.
  // Unlike a tap elsewhere on the tile, a tap on a box is also tracked.
  const openPart = (part: BodyCompositionModel) => {
    open(part);
    tealium.trackEvent(
      'navigation_click',
      withMembership(getPartLinkEvent('journey_profile', part)),
    );
  };

  // Render a placeholder, not the boxes under a cover: a screen reader would read their dashes, as if there were no
  // values.
  if (isLoading && isEmpty) return <TilePlaceholder $height={142} />;
  // Read from storage at each render and not kept in state. With one flag set, two boxes share the
  // row; with all three set, the list is empty and the row is left out along with its top margin,
  // leaving the title alone.
  const shownBoxes = boxes.filter(({ isHiddenKey }) => !syncStorage.getBool(isHiddenKey));
  return (
    <OutlinedTile onPress={openFirstPart}>
      <TitleRow role="link" onPress={openFirstPart}>
        <Text color="blueDenim" {...accessibilityProdOrQA({ testId: ids.title })}>
          {t('journey.bodyComposition.bodyComposition')}
        </Text>
        <Icon
          name="Chevron-Right"
          color={colors.textGray}
          {...accessibilityProdOrQA({ testId: ids.chevronRight })}
        />
      </TitleRow>
      {shownBoxes.length > 0 && (
        <BoxRow>
          {shownBoxes.map(({ isHiddenKey, Box }) => (
            <Box key={isHiddenKey} onPress={openPart} />
          ))}
        </BoxRow>
      )}
      {isMissing && <Failure onRetry={() => dispatch(GET_BODY_COMPOSITION_WITH_SYNC.TRIGGER())} />}
      {isLoading && <TileCover />}
    </OutlinedTile>
  );
}
