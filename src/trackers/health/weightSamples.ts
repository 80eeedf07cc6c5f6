/*
 * Turns weight samples from a health app into the items that the sagas upload: one a day, dated in
 * the time zone of the sample and stored under the member's unit.
 */
import { timeProcessing } from '@/core/dates/timeProcessing';
import { Logger } from '@/core/telemetry/Logger';
import { unitOf, type WeightSyncItem } from '@/trackers/weight/api';
import { toMembersMass } from './amounts';
import type { AppleHealthSample } from './appleHealthService';
import { dayOfSample, timeOfSample } from './sampleTimes';

export interface WeightSample {
  startDate: string;
  value: number;
}

/** The tracker holds one weight a day: the last that was taken. The days keep their order. */
export function lastOfEachDay(samples: WeightSample[]): WeightSample[] {
  const byDay = new Map<string, WeightSample>();
  for (const sample of samples) {
    const day = dayOfSample(sample);
    const kept = byDay.get(day);
    const isOlder = kept && timeProcessing.isBefore(sample.startDate, kept.startDate);
    // Of two samples with the same time, the later in the list wins. Replacing a day's sample
    // keeps the day's place in the map, and so the order.
    if (!isOlder) byDay.set(day, sample);
  }
  return [...byDay.values()];
}

export function toSyncItem(sample: WeightSample, isImperial: boolean): WeightSyncItem {
  // Nothing is converted here: the value must already be in the unit that `isImperial` selects.
  return { entryDateandTime: timeOfSample(sample), [unitOf(isImperial)]: sample.value };
}

/** Logs how far an import has got, but no weights. */
const report = (message: string) => Logger.manualSplunkLog({ message, severity: 'NORMAL' });

export function parseAppleHealthWeightData(
  samples: AppleHealthSample[] | undefined,
  isImperial: boolean,
): WeightSyncItem[] {
  report('Before retrieving the data from the app sync');
  if (!samples) {
    report('Apple Health data is empty');
    return [];
  }
  // Picking comes first, as it needs only the times; then just the kept values are converted.
  const items = lastOfEachDay(samples).map(({ startDate, value }) =>
    toSyncItem({ startDate, value: toMembersMass(value, isImperial) }, isImperial),
  );
  report('Apple Health data');
  return items;
}
