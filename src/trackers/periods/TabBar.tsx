/*
 * Turns a tracker's ranges into pill tabs: titles are translated here, and each press reports its
 * range rather than its position in the bar.
 */
import styled from 'styled-components/native';
import type { Range } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { PillTabBar } from '@/ui/tabs/PillTabBar';
import type { RangeTab } from './TrackerPeriods';

const Container = styled(PillTabBar)`
  margin: ${({ theme }) => theme.spacer / 2}px 0 0;
`;

interface TabBarProps {
  tabs: readonly RangeTab[];
  active: Range;
  /** Also for the tab that is active already. */
  onPress: (range: Range) => void;
}

/** The ranges that a chart can show. */
export function TabBar({ tabs, active, onPress }: TabBarProps) {
  const { t } = i18nService.useTranslation();
  // `selected` is a position in `tabs`: with week, month and year, an active month gives 1. A
  // range without a tab gives -1.
  return (
    <Container
      selected={tabs.findIndex(({ range }) => range === active)}
      tabs={tabs.map(({ range, title }) => ({ title: t(title), onPress: () => onPress(range) }))}
    />
  );
}
