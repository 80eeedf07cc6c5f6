/*
 * Connects the controls above the chart to the store. Selectors supply the range, the period and
 * its title, and presses go to the handlers of useChartPeriod; the bar keeps no state itself.
 */
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import {
  getIsPeriodLessThanCurrent,
  getWeightGraphCurrentPeriod,
  getWeightGraphEntriesPeriod,
  getWeightGraphEntriesRange,
} from '@/trackers/weight/graphSelectors';
import { Period } from '@/ui/charts/Period';
import { TabBar } from './TabBar';
import { useChartPeriod } from './useChartPeriod';

/**
 * Takes presses beside the controls, yet is no stop for screen readers or the Tab key, and shows
 * no hand cursor on the web.
 */
const Background = styled.Pressable.attrs({ accessible: false, tabIndex: -1 })`
  cursor: auto;
`;

/** Above the chart: which month or year it shows. `onPress` is told of presses beside the controls. */
export function PeriodBar({ onPress }: { onPress: () => void }) {
  const range = useSelector(getWeightGraphEntriesRange);
  // Counts months or years back, so 0 is the current one, and there is no later period to step to.
  const period = useSelector(getWeightGraphEntriesPeriod);
  const title = useSelector(getWeightGraphCurrentPeriod);
  const hasEarlierEntries = useSelector(getIsPeriodLessThanCurrent);
  const { handleChangeRange, handleIncreasePeriod, handleDecreasePeriod } = useChartPeriod();
  return (
    <Background onPress={onPress}>
      <TabBar active={range} onPress={handleChangeRange} />
      <Period
        currentPeriod={title}
        isPeriodLessThanCurrent={hasEarlierEntries}
        isPeriodMoreThanCurrent={period === 0}
        onPressIncrease={handleIncreasePeriod}
        onPressDecrease={handleDecreasePeriod}
      />
    </Background>
  );
}
