/*
 * Fills the chart's flyout for one point: the period the point stands for is the title, and its
 * average with the unit is the value. The width follows from the length of the number.
 */
import type { Range } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { getPeriodText } from '@/trackers/periods/periodTexts';
import { ChartFlyout, type FlyoutPlace } from '@/ui/charts/ChartFlyout';
import type { ChartPoint } from '@/ui/charts/LineChart';
import { formatNumber } from '@/ui/format/numbers';
import { useScreenWidth } from '@/ui/theme/screenMetrics';

interface FlyOutProps extends FlyoutPlace {
  datum: ChartPoint;
  range: Range;
  /** "lbs" or "kg" */
  units: string;
}

/** "avg 180.5 lbs" */
export function getAverageText({ y }: ChartPoint, units: string): string {
  return i18nService.t('trackers.weight.avg', { number: formatNumber(y), units });
}

/**
 * Counts the characters of the number, decimal point included: 170 has three and gives 95, 180.5
 * has five and gives 100, 1000.5 has six and gives 108.
 */
function getWidth(value: number): number {
  const { length } = String(value);
  if (length === 5) return 100;
  return length < 5 ? 95 : 108;
}

export function FlyOut({ x, y, datum, range, units }: FlyOutProps) {
  return (
    <ChartFlyout
      x={x}
      y={y}
      width={getWidth(datum.y)}
      turningPoint={useScreenWidth() - 170}
      title={getPeriodText(datum.x, range)}
      value={getAverageText(datum, units)}
    />
  );
}
