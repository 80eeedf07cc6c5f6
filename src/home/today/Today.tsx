/*
 * Shows the welcome line above the two home tabs, and asks for the biometrics status on mount. The
 * name of the current route decides which tab index is handed down.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { SET_BIOMETRICS_STATUS } from '@/app/session/keychain/actions';
import { UsageMode } from '@/app/session/keychain/UsageMode';
import { SafeScreenContainer } from '@/ui/headers/SafeScreenContainer';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { TodayTabs } from './TodayTabs';
import { WelcomeLine } from './WelcomeLine';

/** The first screen after sign-in. */
export function Today() {
  const dispatch = useDispatch();
  const { name } = useRoute();
  const isJourney = name === structuredScreens.main.tabs.clientHome.journeyProfile.main;

  // Runs once per mount, because `dispatch` stays the same for as long as the store does.
  useEffect(() => {
    dispatch(SET_BIOMETRICS_STATUS.TRIGGER({ usage: UsageMode.ENABLED }));
  }, [dispatch]);

  return (
    <SafeScreenContainer edges={['top']}>
      <WelcomeLine />
      <TodayTabs tabIndex={isJourney ? 1 : 0} />
    </SafeScreenContainer>
  );
}
