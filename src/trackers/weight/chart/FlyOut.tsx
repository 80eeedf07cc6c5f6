import { Range, timeProcessing } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { ChartFlyout, type FlyoutPlace } from '@/ui/charts/ChartFlyout';
import type { ChartPoint } from '@/ui/charts/LineChart';
import { screenWidth } from '@/ui/theme/screenMetrics';

interface FlyOutProps extends FlyoutPlace {
  datum: ChartPoint;
  range: Range;
  /** "lbs" or "kg" */
  units: string;
}

/** What a dot stands for: "March", or the week that ends with its day, "3/2 - 3/8". */
export function getPeriodText({ x }: ChartPoint, range: Range): string {
  if (range === Range.year) return timeProcessing.utcFormat(x, 'MMMM');
  const weekBefore = timeProcessing.getShiftedUTCDate(x, -1, 'week');
  const firstDay = timeProcessing.getNextUTCDay(weekBefore, 'M/D');
  return `${firstDay} - ${timeProcessing.utcFormat(x, 'M/D')}`;
}

/** "avg 180.5 lbs" */
export function getAverageText({ y }: ChartPoint, units: string): string {
  return i18nService.t('trackers.weight.avg', { number: y.toLocaleString('en-US'), units });
}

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
      turningPoint={screenWidth - 170}
      title={getPeriodText(datum, range)}
      value={getAverageText(datum, units)}
    />
  );
}
