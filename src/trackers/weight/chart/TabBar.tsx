/*
 * Translates between the chart's range and the tab indexes of a pill bar. It keeps no selection:
 * the caller has to pass the pressed range back as `active`.
 */
import styled from 'styled-components/native';
import { Range } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { PillTabBar } from '@/ui/tabs/PillTabBar';

const Container = styled(PillTabBar)`
  margin: ${({ theme }) => theme.spacer / 2}px 0 0;
`;

interface TabBarProps {
  active: Range;
  /** Also for the tab that is active already. */
  onPress: (range: Range) => void;
}

/** Month or year, above the chart. */
export function TabBar({ active, onPress }: TabBarProps) {
  const { t } = i18nService.useTranslation();
  // The tabs' order must match the indexes in `selected`: month is 0, year is 1.
  return (
    <Container
      selected={active === Range.year ? 1 : 0}
      tabs={[
        { title: t('trackers.weight.month'), onPress: () => onPress(Range.month) },
        { title: t('trackers.weight.year'), onPress: () => onPress(Range.year) },
      ]}
    />
  );
}
