import { isIos } from '@/core/configuration/operatingSystem';
import { dayjs } from '@/core/dates/dayjs';
import { timeProcessing } from '@/core/dates/timeProcessing';
import { healthData } from '@/platform/healthData/healthData';
import type { HealthSample, Measure, Period } from '@/platform/healthData/types';
import { countTodaysSteps } from './countTodaysSteps';

export interface AppleHealthSample {
  value: number;
  /** Local time with its offset, so that it begins with the local day: "2026-03-12T07:30:00.000-04:00" */
  startDate: string;
  endDate: string;
}

export type AppleHealthMassUnit = 'pound' | 'gram';
type AppleHealthLengthUnit = 'inch' | 'meter';

const LOCAL_TIME = 'YYYY-MM-DDTHH:mm:ss.SSSZ';

/** The size of each unit in kilograms, in metres, or as a fraction. */
const unitSizes = { pound: 0.45359237, gram: 0.001, inch: 0.0254, meter: 1, percent: 0.01 };
type Unit = keyof typeof unitSizes;

function toSample({ value, start, end }: HealthSample, unit?: Unit): AppleHealthSample {
  return {
    // Remove the division's floating-point error: it would make 67.5 inches round to 67.
    value: unit ? Number((value / unitSizes[unit]).toPrecision(12)) : value,
    startDate: dayjs(start).format(LOCAL_TIME),
    endDate: dayjs(end).format(LOCAL_TIME),
  };
}

function lastSixMonths(end = timeProcessing.getLastTodaysTime()): Period {
  return { start: timeProcessing.getSixMonthsAgoDateAtMidnight(), end };
}

/** Returns undefined after a failure, and on Android: its health app's values must not pass for Apple Health's. */
async function ask<Answer>(question: () => Promise<Answer>): Promise<Answer | undefined> {
  return isIos() ? question().catch(() => undefined) : undefined;
}

async function readDailySteps(period: Period) {
  const days = await ask(() => healthData.readDailySteps(period));
  return days?.map((day) => toSample(day));
}

async function readNewestFirst(measure: Measure, period: Period, unit?: Unit) {
  const samples = await ask(() => healthData.readSamples(measure, period));
  return samples?.map((sample) => toSample(sample, unit)).reverse();
}

async function readLatest(measure: Measure, unit?: Unit) {
  const sample = await ask(() => healthData.readLatestSample(measure));
  return sample && toSample(sample, unit);
}

/**
 * The app uses Apple Health only through this service. No method rejects: a failed read returns undefined, and so does
 * a read of the latest sample if there is none. The caller has to check whether the member has connected Apple Health.
 */
class AppleHealthService {
  /** Asks for access: true when any is given, undefined where Apple Health can't be set up at all. */
  initialize = () => ask(() => healthData.requestAccess());

  getDailySteps = async () => {
    const value = await countTodaysSteps(readDailySteps);
    return value === undefined ? undefined : { value };
  };

  /** One total for each day that has steps, the oldest first. */
  getDailyStepsForPeriod = () => readDailySteps(lastSixMonths());

  getWeightEntriesForPeriod = ({ unit }: { unit: AppleHealthMassUnit }) =>
    readNewestFirst('weight', lastSixMonths(new Date()), unit);

  getBmiForPeriod = () => readNewestFirst('bmi', lastSixMonths());

  /** As fractions: 0.25 for 25 %. */
  getFatPercentageForPeriod = () => readNewestFirst('bodyFat', lastSixMonths());

  getLeanBodyMassForPeriod = ({ unit }: { unit: AppleHealthMassUnit }) =>
    readNewestFirst('leanMass', lastSixMonths(), unit);

  getLatestWeightEntry = ({ unit }: { unit: AppleHealthMassUnit }) => readLatest('weight', unit);

  getLatestHeightEntry = ({ unit }: { unit: AppleHealthLengthUnit }) => readLatest('height', unit);

  getLatestBmi = () => readLatest('bmi');

  /** As a percentage: 25 for 25 %. */
  getLatestFatPercentage = () => readLatest('bodyFat', 'percent');

  /** In pounds. */
  getLatestLeanBodyMass = () => readLatest('leanMass', 'pound');
}

export const appleHealthService = new AppleHealthService();
