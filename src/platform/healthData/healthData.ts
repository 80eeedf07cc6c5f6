import { Alert } from '@/platform/alert/Alert';
import { getOperatingSystem } from '@/platform/operatingSystem/operatingSystem';
import { dailyTotals } from './dailyTotals';
import { type ScriptedSamples, scriptedHealthApp, stepListeners } from './scriptedHealthApp';
import type { HealthData, HealthSample } from './types';

declare global {
  var healthApp: typeof scriptedHealthApp;
}

globalThis.healthApp = scriptedHealthApp;

const isAndroid = () => getOperatingSystem() === 'android';

/** Stands in for the phone's permission prompt. Closing it counts as "Don't allow". */
function ask(title: string, message: string, refusals = ["Don't allow"]): Promise<string | null> {
  return new Promise((resolve) => {
    const buttons = [...refusals, 'Allow'].map((text) => ({
      text,
      style: text === 'Allow' ? ('default' as const) : ('cancel' as const),
      onPress: () => resolve(text),
    }));
    Alert.alert(title, message, buttons, { onDismiss: () => resolve(null) });
  });
}

function read(kind: keyof ScriptedSamples): HealthSample[] {
  const { isInstalled, access } = scriptedHealthApp.state();
  if (isInstalled && access === 'refused' && !isAndroid()) return [];
  if (!isInstalled || access !== 'granted') throw new Error('The health app gives no access.');
  return Object.entries(scriptedHealthApp.samples()[kind] ?? {})
    .map(([time, value]) => {
      // `Date` would parse a date without a time as UTC, not as local time.
      const start = new Date(time.includes('T') ? time : `${time}T00:00`);
      return { value, start, end: start };
    })
    .sort((one, other) => one.start.getTime() - other.start.getTime());
}

export const healthData: HealthData = {
  async requestAccess() {
    const { isInstalled, access } = scriptedHealthApp.state();
    if (!isInstalled) throw new Error('This phone has no health app.');
    // An iPhone asks only once.
    if (access === 'notAsked' || (access === 'refused' && isAndroid())) {
      const answer = await (isAndroid()
        ? ask('Google Fit', 'Let KELVORA read your steps and your weight?')
        : ask('Apple Health', 'Let KELVORA use your steps, weight, height and body values?'));
      scriptedHealthApp.set({ access: answer === 'Allow' ? 'granted' : 'refused' });
    }
    return healthData.hasAccess();
  },
  async hasAccess() {
    const { isInstalled, access } = scriptedHealthApp.state();
    return isInstalled && access === 'granted';
  },
  async giveUpAccess() {
    if (isAndroid()) scriptedHealthApp.set({ access: 'notAsked' });
  },

  async readDailySteps(period) {
    const samples = read('steps');
    return dailyTotals(period, (day) =>
      samples
        .filter(({ start }) => start >= day.start && start < day.end)
        .reduce((total, { value }) => total + value, 0),
    );
  },
  readSamples: async (measure, period) =>
    read(measure).filter(({ start }) => start >= period.start && start <= period.end),
  readLatestSample: async (measure) => read(measure).at(-1),

  needsActivityPermission: isAndroid(),
  async requestActivityPermission() {
    if (!isAndroid()) return 'granted';
    if (scriptedHealthApp.state().activityPermission === 'denied') {
      const answer = await ask('Physical activity', 'Let KELVORA count your steps as you walk?', [
        "Don't allow",
        "Don't ask again",
      ]);
      if (answer === 'Allow') scriptedHealthApp.set({ activityPermission: 'granted' });
      if (answer === "Don't ask again") {
        scriptedHealthApp.set({ activityPermission: 'deniedForGood' });
      }
    }
    return scriptedHealthApp.state().activityPermission;
  },
  watchSteps(listener) {
    stepListeners.add(listener);
    return () => stepListeners.delete(listener);
  },
};
