/** Masses are in kilograms, the height is in metres, and body fat is a fraction: 0.25 for 25 %. */
export type Measure = 'weight' | 'height' | 'bmi' | 'bodyFat' | 'leanMass';

export interface Period {
  start: Date;
  end: Date;
}

export interface HealthSample extends Period {
  value: number;
}

export type ActivityPermission = 'granted' | 'denied' | 'deniedForGood';

/**
 * The phone's health app. On Android it has steps and weights only. A read rejects until the app has requested access.
 * After a refusal, it rejects on Android, while an iPhone responds as if there were no data.
 */
export interface HealthData {
  /** Asks with the phone's own prompt. True when anything is allowed; rejects where there is no health app. */
  requestAccess(): Promise<boolean>;
  hasAccess(): Promise<boolean>;
  /** Does nothing on an iPhone, where only its owner can revoke the access. */
  giveUpAccess(): Promise<void>;

  /** One total for each local day that has steps, the oldest first. The period starts at a midnight. */
  readDailySteps(period: Period): Promise<HealthSample[]>;
  /** The oldest first. */
  readSamples(measure: Measure, period: Period): Promise<HealthSample[]>;
  readLatestSample(measure: Measure): Promise<HealthSample | undefined>;

  /** Whether this phone guards its step counter with a permission of its own. */
  needsActivityPermission: boolean;
  /** Asks for the permission, unless it is already granted or not needed. */
  requestActivityPermission(): Promise<ActivityPermission>;
  /**
   * Android only: calls back with the steps taken since the last call, or since daily totals were last read. Returns
   * the function that ends it.
   */
  watchSteps(listener: (steps: number) => void): () => void;
}
