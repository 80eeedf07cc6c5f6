import type { ApiError } from '@/core/http/API';
import { healthyHabitsAPI } from '@/core/http/clients';
import {
  boolean,
  envelope,
  nullable,
  number,
  oneOf,
  orNothingYet,
  type Read,
  record,
  text,
  withFallback,
  zeroIfMissing,
} from '@/core/http/shapes';
import { TIMEOUT } from '@/core/http/timeout';
import { EntrySourceModel } from '@/trackers/entry/vocabulary';

export enum Gain {
  gain = 'gain',
  loss = 'loss',
}

const weightGoal = record({
  id: withFallback(number, 0),
  type: withFallback(oneOf(Gain.gain, Gain.loss), Gain.loss),
  /** Ounces; 0 is no goal. */
  value_imperial: number,
  /** Grams; 0 is no goal. */
  value_metric: number,
  /** Set by the back end once an entry has reached the goal. */
  achieved_date: nullable(text),
  adjusted_timestamp: withFallback(text, ''),
});
export type WeightGoal = Read<typeof weightGoal>;

/** Before the first goal there may be no record, or one without values. */
const loadedGoal = orNothingYet(zeroIfMissing(['value_imperial', 'value_metric'], weightGoal));

const weightProfile = record({
  id: withFallback(number, 0),
  is_imperial: withFallback(boolean, true),
  /** Inches; 0 is unknown. */
  height_imperial: withFallback(number, 0),
  /** Centimetres; 0 is unknown. */
  height_metric: withFallback(number, 0),
  /** Pounds. */
  starting_weight_imperial: nullable(number),
  /** Kilograms. */
  starting_weight_metric: nullable(number),
});
export type WeightProfile = Read<typeof weightProfile>;

export interface ProfileAnswer {
  data: WeightProfile;
}

export interface StartingWeight {
  is_imperial: boolean;
  /** In pounds or kilograms, unlike the goal. */
  starting_weight: number;
}

const GOAL = 'weight-goal';
const PROFILE = 'weight-profile';

const readingGoal = healthyHabitsAPI.reading(envelope(weightGoal));
const readingProfile = healthyHabitsAPI.reading(envelope(weightProfile));

/** Goals are sent without their unit, as whole ounces or grams: the back end goes by the member's stored units. */
class WeightLogSettingsAPI {
  getWeightGoal = () =>
    healthyHabitsAPI.reading(orNothingYet(envelope(loadedGoal))).get(GOAL, {}, { silent: true });

  addWeightGoal = (value: number) =>
    readingGoal.post(GOAL, { value, type: Gain.loss }, {}, { silent: true });

  editWeightGoal = (value: number) =>
    readingGoal.patch(GOAL, { value, type: Gain.loss }, {}, { silent: true });

  deleteWeightGoal = () => healthyHabitsAPI.delete(GOAL);

  setStartingWeight = ({ is_imperial, starting_weight }: StartingWeight) =>
    readingProfile.patch(PROFILE, { is_imperial, starting_weight }, {}, { silent: true });
}

class WeightProfileAPI {
  getWeightProfile = () => readingProfile.get(PROFILE);

  createWeightProfile = (is_imperial: boolean) =>
    healthyHabitsAPI.post(PROFILE, { is_imperial }, {}, { silent: true });

  /** Sends the unit too: the member's may change before the back end processes the request. */
  editWeightProfile = (height: number, is_imperial: boolean) =>
    readingProfile.patch(PROFILE, { height, is_imperial }, {}, { silent: true });

  updateAppleHealthHeightEntry = (height: number, is_imperial = true) => {
    const body = { height, is_imperial, height_source: EntrySourceModel.appleHealth };
    return readingProfile.patch(PROFILE, body, {}, { silent: true });
  };
}

export const weightLogSettingsApi = new WeightLogSettingsAPI();
export const weightProfileApi = new WeightProfileAPI();

/** What the back end says in the body of a refusal. */
export function refusalText(error: ApiError | undefined): string | undefined {
  if (error === TIMEOUT) return undefined;
  return (error?.response?.data as { data?: string } | undefined)?.data;
}
