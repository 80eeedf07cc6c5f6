import { isAndroid } from '@/core/configuration/operatingSystem';
import { dayjs } from '@/core/dates/dayjs';
import { storeAccess } from '@/core/store/storeAccess';
import { Logger } from '@/core/telemetry/Logger';
import { healthData } from '@/platform/healthData/healthData';
import type { ActivityPermission } from '@/platform/healthData/types';
import {
  INCREASE_GOOGLE_FIT_DAILY_STEPS,
  SET_GOOGLE_FIT_DAILY_STEPS,
} from '@/trackers/motion/actions';
import type { MotionSlices } from '@/trackers/motion/reducer';
import { getGoogleFitIsActive } from '@/trackers/motion/selectors';
import { countTodaysSteps } from './countTodaysSteps';

interface GoogleFitWeightSample {
  value: number;
  /** ISO 8601, in UTC. */
  startDate: string;
  endDate: string;
}

type GoogleFitMassUnit = 'pound' | 'kg';

const POUNDS_PER_KILO = 2.2046;

export const isVersionRequiredPermission = healthData.needsActivityPermission;

/** Steps can arrive after their member has signed out, or has switched Google Fit off. */
const isConnected = () => getGoogleFitIsActive(storeAccess.getState() as MotionSlices);

/** A call made while an earlier one is pending gets the same result, so that the phone doesn't prompt twice. */
function oneAtATime<Answer>(ask: () => Promise<Answer>): () => Promise<Answer> {
  let open: Promise<Answer> | undefined;
  return () => {
    open ??= ask().finally(() => {
      open = undefined;
    });
    return open;
  };
}

/** The app uses Google Fit only through this service. */
class GoogleFitService {
  /** The last result of asking for permission to read the step counter. */
  permissionStatus: ActivityPermission = 'granted';
  private isAuthorized = false;
  private stopObservingSteps?: () => void;

  /** True if the app had access when it last checked in this run. Doesn't ask the phone. */
  checkIsAuthorized = () => this.isAuthorized;

  /** Asks for whatever is not allowed yet, and starts to count steps. True when connected; never rejects. */
  initialize = oneAtATime(async () => {
    try {
      if (!isAndroid() || !(await this.hasActivityPermission())) return false;
      this.isAuthorized = (await healthData.hasAccess()) || (await healthData.requestAccess());
      if (this.isAuthorized) this.startRecording();
      return this.isAuthorized;
    } catch {
      return false;
    }
  });

  hasActivityPermission = oneAtATime(async () => {
    this.permissionStatus = await healthData.requestActivityPermission();
    return this.permissionStatus === 'granted';
  });

  /** Adds new steps to today's total as they are taken. While the app is closed, the phone itself records them. */
  startRecording = () => {
    this.stopObservingSteps ??= healthData.watchSteps((steps) => {
      if (isConnected()) storeAccess.dispatch(INCREASE_GOOGLE_FIT_DAILY_STEPS(steps));
    });
  };

  /** Puts today's total into the store, unless it can't be read or Google Fit is disconnected. Never rejects. */
  getDailySteps = async () => {
    const steps = await this.readToday().catch(() => undefined);
    if (steps === undefined || !isConnected()) return;
    storeAccess.dispatch(SET_GOOGLE_FIT_DAILY_STEPS(steps));
  };

  /** Six months of weights, the last of each hour, the oldest first. Rejects without access. */
  getWeightEntriesForPeriod = async ({
    unit,
  }: {
    unit: GoogleFitMassUnit;
  }): Promise<GoogleFitWeightSample[]> => {
    const period = { start: new Date(), end: new Date() };
    period.start.setMonth(period.start.getMonth() - 6);
    const samples = await healthData.readSamples('weight', period);
    return samples
      .filter(({ start }, index) => {
        const next = samples[index + 1];
        return !next || !dayjs(start).isSame(next.start, 'hour');
      })
      .map(({ value, start, end }) => ({
        value: unit === 'pound' ? value * POUNDS_PER_KILO : value,
        startDate: start.toISOString(),
        endDate: end.toISOString(),
      }));
  };

  /** Stops counting steps, and gives the access up. */
  disconnect = () => {
    if (!isAndroid()) return;
    this.stopObservingSteps?.();
    this.stopObservingSteps = undefined;
    this.isAuthorized = false;
    healthData.giveUpAccess().catch(Logger.log);
  };

  private async readToday() {
    if (!(await this.hasActivityPermission())) return undefined;
    return countTodaysSteps(healthData.readDailySteps);
  }
}

export const googleFitService = new GoogleFitService();
