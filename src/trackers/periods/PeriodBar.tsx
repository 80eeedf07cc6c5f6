import { memo } from 'react';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { Period } from '@/ui/charts/Period';
import { TabBar } from './TabBar';
import type { TrackerPeriods } from './TrackerPeriods';
import { useChartPeriod } from './useChartPeriod';

const Background = styled.Pressable.attrs({ accessible: false, tabIndex: -1 })`
  cursor: auto;
`;

interface PeriodBarProps<State> {
  periods: TrackerPeriods<State>;
  /** Called for a tap on the bar, outside its controls. */
  onPress?: () => void;
}

function Bar<State>({ periods, onPress }: PeriodBarProps<State>) {
  const { selectors, tabs } = periods;
  const hasEarlierEntries = useSelector(selectors.getHasEarlierEntries);
  const { range, period, title, handleChangeRange, handleIncreasePeriod, handleDecreasePeriod } =
    useChartPeriod(periods);
  return (
    <Background onPress={onPress}>
      <TabBar tabs={tabs} active={range} onPress={handleChangeRange} />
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

/** Stands above a chart, and lets the member choose the week, month or year that it shows. */
export const PeriodBar = memo(Bar) as typeof Bar;
