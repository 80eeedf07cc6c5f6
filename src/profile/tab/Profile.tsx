/*
 * Builds the profile tab: a header, the coach tile and the menu groups in one scrolling page,
 * shown once the store has the current user. User and summary come from the store, the coach from
 * its own hook with a reload for failures. A missing points balance is requested by an action, and
 * the result comes back through the user in the store.
 */
import { useCallback } from 'react';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { getFindACoachLink } from '@/app/member/links';
import { NO_COACH_ID } from '@/app/member/profile/accountRecords';
import { FETCH_BONAPOINTS } from '@/app/member/profile/actions';
import { getAuralisDetails, getCurrentUser } from '@/app/member/profile/selectors';
import { CoachTile } from '@/profile/tab/coach/CoachTile';
import { useCoach } from '@/profile/tab/coach/useCoach';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { openPage } from '@/ui/leaveApp/openPage';
import { LoadingPage } from '@/ui/loading/LoadingPage';
import { useLoadAtEachVisit } from '@/ui/navigation/useLoadAtEachVisit';
import { useBaseViewSetup } from '@/ui/screen/useBaseViewSetup';
import { testIDs } from '@/ui/testIDs/testIDs';
import { unspokenTestProps } from '@/ui/testIDs/testProps';
import { AccountGroup, LogoutGroup, ProgramGroup, SupportGroup } from './menuGroups';
import { ProfileHeader } from './ProfileHeader';
import { useOpenScreen } from './useOpenScreen';

const Page = styled(SafeScreenContainer)`
  background-color: ${({ theme }) => theme.colors.opal};
`;

export function Profile() {
  useBaseViewSetup();
  const dispatch = useDispatch();
  const open = useOpenScreen();
  const user = useSelector(getCurrentUser);
  const summary = useSelector(getAuralisDetails);
  const { coach: loadedCoach, hasFailed, reload } = useCoach();
  // The account already tells whether the member has a coach. If not, a placeholder would be taller than the tile that
  // follows, and cause a layout shift.
  const coach = loadedCoach ?? (user?.coachId === NO_COACH_ID ? { coachId: NO_COACH_ID } : null);

  // The tab stays mounted. So if the balance is still missing, load it again at each visit.
  const isBalanceKnown = typeof user?.bonapoints === 'number';
  useLoadAtEachVisit(
    useCallback(() => {
      // A balance of 0 is a number and counts as known; undefined or null leads to a request, as
      // does a user who hasn't loaded yet.
      if (!isBalanceKnown) dispatch(FETCH_BONAPOINTS.TRIGGER());
    }, [dispatch, isBalanceKnown]),
  );

  // A coach with a real id and no error code opens the coach screen. NO_COACH_ID or an error code
  // leads to the page for finding a coach in the member's market. While `coach` is still null,
  // both checks pass and the coach screen opens.
  const openCoach = () => {
    if (coach?.coachId !== NO_COACH_ID && !coach?.errorCode) open('coach');
    else openPage(getFindACoachLink(user?.marketCode));
  };

  // The check of `user` inside LoadingPage isn't redundant: JSX children are evaluated before
  // LoadingPage can decide what to show, and the parts below need a user.
  return (
    <Page edges={['top']}>
      <LoadingPage loading={!user}>
        {user && (
          <ScrollView {...unspokenTestProps(testIDs.profileDrawer)}>
            <ProfileHeader
              user={user}
              summary={summary}
              onSettingsPress={() => open('topSettings')}
            />
            <CoachTile coach={coach} hasFailed={hasFailed} onPress={openCoach} onRetry={reload} />
            <AccountGroup user={user} />
            <ProgramGroup user={user} />
            <SupportGroup user={user} />
            <LogoutGroup />
          </ScrollView>
        )}
      </LoadingPage>
    </Page>
  );
}
