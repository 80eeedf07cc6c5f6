/*
 * Draws the label beside a chart's dot, with the period as its title and the steps as its value.
 * The width is chosen from the same steps and range as the text, so a change to one needs a look
 * at the other.
 */
import { Range } from '@/core/dates/timeProcessing';
import { i18nService } from '@/core/i18n/i18nService';
import { Language } from '@/core/i18n/Language';
import { getPeriodText } from '@/trackers/periods/periodTexts';
import { ChartFlyout, type FlyoutPlace } from '@/ui/charts/ChartFlyout';
import type { ChartPoint } from '@/ui/charts/LineChart';
import { formatNumber } from '@/ui/format/numbers';
import { useScreenWidth } from '@/ui/theme/screenMetrics';

const DAY_WIDTH = 98;
/** Wide enough for "12/21 - 12/27". */
const NARROWEST = 75;
const AVERAGE_WIDTH_BY_DIGITS: Record<number, number> = { 5: 80, 6: 88 };
/** "promedio" is that much longer than "avg". */
const TRANSLATION_WIDTH = 32;

interface FlyOutProps extends FlyoutPlace {
  datum: ChartPoint;
  range: Range;
}

/** A day's "12,345", or the "12,345 avg" of a week or a month. */
export function getStepsText({ y }: ChartPoint, range: Range): string {
  const steps = formatNumber(y);
  return range === Range.week ? steps : i18nService.t('trackers.motion.avg', { steps });
}

/**
 * Gives a week's label a fixed width, since its title names the day. Otherwise the digits decide:
 * 4300 has four and gets 75, 12345 has five and gets 80, or 112 if the language isn't English.
 */
function getWidth(steps: number, range: Range): number {
  if (range === Range.week) return DAY_WIDTH;
  const width = AVERAGE_WIDTH_BY_DIGITS[String(steps).length] ?? NARROWEST;
  return i18nService.getCurrentLanguage() === Language.EN ? width : width + TRANSLATION_WIDTH;
}

export function FlyOut({ x, y, datum, range }: FlyOutProps) {
  return (
    <ChartFlyout
      x={x}
      y={y}
      width={getWidth(datum.y, range)}
      turningPoint={useScreenWidth() - 130}
      title={getPeriodText(datum.x, range)}
      value={getStepsText(datum, range)}
      isValueAbove
      isPlain
    />
  );
}
