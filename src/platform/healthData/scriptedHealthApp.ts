import type { ActivityPermission, Measure } from './types';

/** Values by the time at which they were taken: `{ weight: { '2026-03-12T07:30': 81.6 } }`. */
export type ScriptedSamples = Partial<Record<Measure | 'steps', Record<string, number>>>;

export interface HealthAppState {
  isInstalled: boolean;
  access: 'notAsked' | 'granted' | 'refused';
  activityPermission: ActivityPermission;
  /** Until some are set, made-up ones stand in. */
  samples?: ScriptedSamples;
}

export const HEALTH_APP_KEY = 'healthApp';
const DAYS_MADE_UP = 200;

const untouched: HealthAppState = {
  isInstalled: true,
  access: 'notAsked',
  activityPermission: 'denied',
};

/** Someone of 1.68 m who walks every day, and weighs in twice a week. */
function madeUpSamples(): ScriptedSamples {
  const samples: Required<ScriptedSamples> = {
    steps: {},
    weight: {},
    height: {},
    bmi: {},
    bodyFat: {},
    leanMass: {},
  };
  const metres = 1.68;
  const now = new Date();
  for (let daysAgo = DAYS_MADE_UP; daysAgo >= 0; daysAgo -= 1) {
    const morning = new Date(now.getFullYear(), now.getMonth(), now.getDate() - daysAgo, 7, 15);
    if (morning > now) morning.setHours(0, 0);
    const at = morning.toISOString();
    const wobble = Math.sin(morning.getDate() * 2.3 + morning.getMonth());
    samples.steps[at] = Math.round((daysAgo === 0 ? 3200 : 6400) * (1 + wobble * 0.4));
    if (daysAgo === DAYS_MADE_UP) samples.height[at] = metres;
    if (daysAgo > 0 && morning.getDay() % 3 !== 1) continue;
    const kilos = Number((81.6 + daysAgo * 0.035 + wobble * 0.3).toFixed(1));
    const fat = Number((0.33 + daysAgo * 0.0002).toFixed(3));
    samples.weight[at] = kilos;
    samples.bmi[at] = Number((kilos / metres ** 2).toFixed(1));
    samples.bodyFat[at] = fat;
    samples.leanMass[at] = Number((kilos * (1 - fat)).toFixed(1));
  }
  return samples;
}

export const stepListeners = new Set<(steps: number) => void>();

/** A browser's stand-in for the phone's health app. Control it from tests, or as `healthApp` in the console. */
export const scriptedHealthApp = {
  state(): HealthAppState {
    return { ...untouched, ...JSON.parse(window.localStorage.getItem(HEALTH_APP_KEY) ?? '{}') };
  },

  /** What is not named stays as it is. */
  set(change: Partial<HealthAppState>): void {
    const state = { ...scriptedHealthApp.state(), ...change };
    window.localStorage.setItem(HEALTH_APP_KEY, JSON.stringify(state));
  },

  samples: (): ScriptedSamples => scriptedHealthApp.state().samples ?? madeUpSamples(),

  /** Replaces all samples. */
  hold: (samples: ScriptedSamples) => scriptedHealthApp.set({ samples }),

  /** Grants all access without a prompt, as a member can in the phone's settings. */
  allow: () => scriptedHealthApp.set({ access: 'granted', activityPermission: 'granted' }),

  /** Steps taken at this moment, which the step counter notices too. */
  walk(steps: number): void {
    const samples = scriptedHealthApp.samples();
    const now = new Date().toISOString();
    const taken = { ...samples.steps, [now]: (samples.steps?.[now] ?? 0) + steps };
    scriptedHealthApp.hold({ ...samples, steps: taken });
    for (const listener of stepListeners) listener(steps);
  },
};
