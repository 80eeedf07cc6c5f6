/*
 * Shows one measure at a time and lets the member switch between them with the buttons at the top.
 * The selected `part` is local state that the rest follows: it decides which history is loaded,
 * which scale and texts appear, and which part a new entry is for. The history passes through four
 * states in `renderEntries`: loading, not loaded, empty and filled. The weights are loaded
 * alongside, and the page does not wait for them.
 */
import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import styled from 'styled-components/native';
import { withMembership } from '@/app/member/profile/withMembership';
import { useUnitsAtEachVisit } from '@/app/member/units/knownUnits';
import { i18nService } from '@/core/i18n/i18nService';
import { tealium } from '@/core/telemetry/tealium';
import { getPartLinkEvent } from '@/trackers/bodyComposition/partLinkEvent';
import {
  BodyCompositionModel,
  getBodyCompositionTealiumScreen,
} from '@/trackers/bodyComposition/parts';
import { CurrentBmi, CurrentFatPercentage } from '@/trackers/bodyComposition/scales/currentValues';
import { isLeanMass } from '@/trackers/bodyComposition/values';
import { GET_WEIGHT_ENTRIES } from '@/trackers/weight/actions';
import type { WeightLogSlice } from '@/trackers/weight/reducer';
import { getAreWeightEntriesKnown } from '@/trackers/weight/selectors';
import { GenericButton } from '@/ui/buttons/GenericButton';
import { NotLoaded } from '@/ui/failure/NotLoaded';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import type { ScreenProps } from '@/ui/navigation/ScreenParameters';
import { screens } from '@/ui/navigation/screens';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { SafePage } from '@/ui/screen/pages';
import { margins, paddings } from '@/ui/theme/spacing';
import { withSingleTap } from '@/ui/touch/withSingleTap';
import { NoEntries } from './NoEntries';
import { PartButtons } from './PartButtons';
import { PageText, PageTitle } from './pageParts';
import { pageTexts } from './pageTexts';
import { RecentEntries } from './RecentEntries';
import { usePartHistory } from './usePartHistory';

const Page = styled.ScrollView.attrs({
  bounces: false,
  showsVerticalScrollIndicator: false,
  contentContainerStyle: { paddingHorizontal: paddings.screen, paddingTop: paddings.small },
})`
  flex: 1;
`;

const LoadingBox = styled.View`
  justify-content: center;
  height: 150px;
`;

const addButtonStyle = { margin: margins.screen };

/**
 * Loads the weights, because a new BMI entry starts with the newest weight's BMI. They may not be loaded yet, for
 * example if the member comes from Today.
 */
function useWeights() {
  // Uses the store itself instead of a selector, so a change in the weights does not render the
  // screen again.
  const { dispatch, getState } = useStore<WeightLogSlice>();
  useLoadAtEachVisit(
    useCallback(() => {
      // Asked at the time of the visit, so that weights which another screen has loaded by then
      // are not requested again.
      if (!getAreWeightEntriesKnown(getState())) dispatch(GET_WEIGHT_ENTRIES.TRIGGER(true));
    }, [dispatch, getState]),
  );
}

/** BMI, body fat and lean mass, one at a time. */
export function BodyComposition({ route }: ScreenProps<'Body Composition'>) {
  const { t } = i18nService.useTranslation();
  const { navigate } = useNavigation(true);
  // The route's part counts only when the screen mounts. Later the buttons decide, and new params
  // do not change the selection.
  const [part, setPart] = useState(route.params?.bcPart ?? BodyCompositionModel.bmi);
  // `load` is also what the retry button calls after a failure.
  const { entries, isLoading, load } = usePartHistory(part);
  useUnitsAtEachVisit(isLeanMass(part));
  useWeights();

  const selectPart = (pressed: BodyCompositionModel) => {
    // Built from `part` before `setPart`, so the event names the part being left as its screen and
    // the pressed one as its target.
    const event = getPartLinkEvent(getBodyCompositionTealiumScreen(part), pressed);
    tealium.trackEvent('navigation_click', withMembership(event));
    setPart(pressed);
  };

  // The params of a new entry require an empty `initialValue`; a record is passed only for
  // editing.
  const openNewEntry = () =>
    navigate(screens.BodyCompositionEntry, {
      bodyCompositionPart: part,
      isNewEntry: true,
      initialValue: {},
    });

  // The order of the checks matters. Just after a switch, `entries` may still be the previous
  // part's list, and `isLoading` is true then, so it must be asked first. Null means that no load
  // has succeeded, which is not the same as an empty list.
  const renderEntries = () => {
    // A filled list stays visible while it is loaded again. An empty one gives way to the
    // indicator, so the member is not told that there is nothing while entries may be coming.
    if (isLoading) {
      return (
        <LoadingBox>
          <LoadingIndicator />
        </LoadingBox>
      );
    }
    if (!entries) {
      return (
        <LoadingBox>
          <NotLoaded onRetry={load} />
        </LoadingBox>
      );
    }
    // Returns before the scales, so the current BMI or body fat is shown only above at least one
    // entry. Lean mass has no scale.
    if (entries.length === 0) return <NoEntries part={part} />;
    return (
      <>
        {part === BodyCompositionModel.bmi && <CurrentBmi />}
        {part === BodyCompositionModel['fat-percentage'] && <CurrentFatPercentage />}
        <RecentEntries part={part} entries={entries} />
      </>
    );
  };

  return (
    <SafePage>
      <PartButtons selected={part} onPress={selectPart} />
      {/* The key remounts the page for each part, so that it starts at the top. */}
      <Page key={part}>
        {renderEntries()}
        {/* Wait for the entries: they would push this text down while the member reads it (a layout shift). */}
        {!isLoading && (
          <>
            <PageTitle>{t(pageTexts[part].aboutTitle)}</PageTitle>
            <PageText>{t(pageTexts[part].aboutText)}</PageText>
          </>
        )}
      </Page>
      <GenericButton
        title={t('bodyComposition.addNewEntry')}
        containerStyle={addButtonStyle}
        onPress={withSingleTap(openNewEntry)}
      />
    </SafePage>
  );
}
