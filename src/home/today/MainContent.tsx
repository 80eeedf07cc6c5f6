import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { GET_USER_PROFILE } from '@/app/member/journeyProfile/actions';
import { FETCH_AUTOSHIP_DETAILS, FETCH_USER_EXTRA_DATA } from '@/app/member/profile/actions';
import { isAuralisUser } from '@/app/member/profile/membershipStatus';
import { profileActions } from '@/app/member/profile/profileActions';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { useUnitsAtEachVisit } from '@/app/member/units/knownUnits';
import { KelvoraLogo } from '@/assets/drawings/KelvoraLogo';
import { i18nService } from '@/core/i18n/i18nService';
import type { Dispatch, Thunk } from '@/core/store/storeAccess';
import { useMountLog } from '@/core/telemetry/useMountLog';
import { TodayBlock } from '@/home/today/todo/TodayBlock';
import { appState } from '@/platform/appState/appState';
import { RETURN_TO_APP } from '@/trackers/dashboard/actions';
import { GET_NEW_MEAL_TRACKER } from '@/trackers/meal/actions';
import { MealPopups } from '@/trackers/meal/tile/MealPopups';
import { GET_WATER_PROFILE } from '@/trackers/water/actions';
import { ScrollViewWithRefresh } from '@/ui/lists/ScrollViewWithRefresh';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { Trackers, useAreTileSizesLoading } from './Trackers';
import { useNotificationRequest } from './useNotificationRequest';

const Page = styled(ScrollViewWithRefresh).attrs({
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { paddingBottom: 24 },
  // When a row above the visible area appears or disappears, the tiles stay where they are.
  maintainVisibleContentPosition: { minIndexForVisible: 0 },
})``;

const Logo = styled.View`
  align-self: center;
  margin: 40px 0 80px;
`;

/** Long enough for the member to have used another phone. */
const ABSENCE_MS = 10_000;

/**
 * A thunk, because the store drops what a thunk dispatches after a sign-out. Otherwise the next load would fail, and
 * show its error over the login form.
 */
const refresh: Thunk<Promise<void>> = async (dispatch) => {
  // The member may have changed the units on another phone. With stale units, the back end would read the next 8 oz as
  // 8 mL.
  dispatch(GET_USER_PROFILE.TRIGGER());
  await dispatch(profileActions.fetchCurrentUser());
  await dispatch(profileActions.fetchAuralisSummary());
  await dispatch(FETCH_USER_EXTRA_DATA.TRIGGER());
};

/** Refetches the membership and what comes with it: the web shop sells both, and may have changed them meanwhile. */
const renewMembership: Thunk<Promise<void>> = async (dispatch) => {
  const summary = await dispatch(profileActions.fetchAuralisSummary({ silent: true }));
  if (summary && isAuralisUser(summary)) dispatch(FETCH_AUTOSHIP_DETAILS.TRIGGER());
};

/** The Today tab. */
export function MainContent() {
  const { t } = i18nService.useTranslation();
  const dispatch = useDispatch<Dispatch>();
  const userId = useSelector(getCurrentUser)?.userId;
  const areTileSizesLoading = useAreTileSizesLoading();

  useBaseViewSetup();
  useEffect(() => {
    dispatch(FETCH_USER_EXTRA_DATA.TRIGGER());
  }, [dispatch]);
  useMountLog('Dashboard');
  useUnitsAtEachVisit();
  useNotificationRequest();

  // Besides the account and the membership, refetch only what the member's next change would overwrite with stale data:
  // a drink is added to the total in the store, and a meal is sent whole. The steps wait until their next change,
  // because loading them could open the phone's permission dialog.
  useEffect(
    () =>
      appState.onReturnAfter(ABSENCE_MS, () => {
        dispatch(RETURN_TO_APP());
        dispatch(profileActions.fetchCurrentUser());
        dispatch(GET_USER_PROFILE.TRIGGER());
        dispatch(GET_WATER_PROFILE.TRIGGER(true));
        dispatch(GET_NEW_MEAL_TRACKER.TRIGGER());
        dispatch(renewMembership);
      }),
    [dispatch],
  );

  if (!userId) return <LoadingIndicator.Grow />;
  return (
    <>
      <MealPopups />
      <Page onRefresh={() => dispatch(refresh)}>
        <TodayBlock userId={userId} areChildrenLoading={areTileSizesLoading}>
          <Trackers />
          <Logo
            accessible
            role="img"
            accessibilityLabel={t('today.logo')}
            {...unspokenTestProps(testIDs.dashboardLogo)}
          >
            <KelvoraLogo />
          </Logo>
        </TodayBlock>
      </Page>
    </>
  );
}
