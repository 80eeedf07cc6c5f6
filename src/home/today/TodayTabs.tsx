import { useState } from 'react';
import { isSwitchOn } from '@/core/configuration/environmentConfig';
import { JourneyProfile } from '@/home/journeyProfile/JourneyProfile';
import { ErrorBoundary } from '@/ui/failure/ErrorBoundary';
import { useNavigation } from '@/ui/navigation/useNavigation';
import { MainContent } from './MainContent';
import { TabBar } from './TabBar';
import { TodayTopTabNavigator } from './TodayTopTabNavigator';

interface TodayTabsProps {
  /** The tab shown first: 0 or 1. Only builds for automation follow it. */
  tabIndex?: number;
}

export function TodayTabs({ tabIndex = 0 }: TodayTabsProps) {
  if (isSwitchOn('QA_AUTOMATION_BUILD')) return <TabsWithoutNavigator tabIndex={tabIndex} />;
  return <TodayTopTabNavigator />;
}

/** Renders only the selected tab, so that test automation finds no elements of the other one. */
function TabsWithoutNavigator({ tabIndex }: Required<TodayTabsProps>) {
  const [index, setIndex] = useState(tabIndex);
  const navigation = useNavigation(true);
  return (
    <>
      <TabBar state={{ index }} navigation={navigation} onPress={setIndex} />
      <ErrorBoundary key={index}>
        {index === 0 ? <MainContent /> : <JourneyProfile />}
      </ErrorBoundary>
    </>
  );
}
