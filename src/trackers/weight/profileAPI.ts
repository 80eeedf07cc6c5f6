import type { ApiError } from '@/core/http/API';
import { healthyHabitsAPI } from '@/core/http/clients';
import { TIMEOUT } from '@/core/http/timeout';
import { EntrySourceModel } from '@/trackers/entry/vocabulary';

export enum Gain {
  gain = 'gain',
  loss = 'loss',
}

export interface WeightGoal {
  id: number;
  type: Gain;
  /** Ounces; 0 is no goal. */
  value_imperial: number;
  /** Grams; 0 is no goal. */
  value_metric: number;
  /** Set by the back end once an entry has reached the goal. */
  achieved_date: string | null;
  adjusted_timestamp: string;
}

export interface WeightProfile {
  id: number;
  is_imperial: boolean;
  /** Inches; 0 is unknown. */
  height_imperial: number;
  /** Centimetres; 0 is unknown. */
  height_metric: number;
  /** Pounds. */
  starting_weight_imperial: number | null;
  /** Kilograms. */
  starting_weight_metric: number | null;
}

interface GoalAnswer {
  data: WeightGoal;
}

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
const GOAL_TIMEOUT_MS = 30_000;

/** Goals travel without their unit: whole ounces or whole grams, by the units that the back end knows of the member. */
class WeightLogSettingsAPI {
  getWeightGoal = () => healthyHabitsAPI.get<GoalAnswer>(GOAL, {}, GOAL_TIMEOUT_MS, true);

  addWeightGoal = (value: number) =>
    healthyHabitsAPI.post<GoalAnswer>(GOAL, { value, type: Gain.loss }, {}, true);

  editWeightGoal = (value: number) =>
    healthyHabitsAPI.patch<GoalAnswer>(GOAL, { value, type: Gain.loss }, {}, true);

  deleteWeightGoal = () => healthyHabitsAPI.delete(GOAL);

  setStartingWeight = ({ is_imperial, starting_weight }: StartingWeight) =>
    healthyHabitsAPI.patch<ProfileAnswer>(PROFILE, { is_imperial, starting_weight }, {}, true);
}

class WeightProfileAPI {
  getWeightProfile = () => healthyHabitsAPI.get<ProfileAnswer>(PROFILE);

  createWeightProfile = (is_imperial = true) =>
    healthyHabitsAPI.post(PROFILE, { is_imperial }, {}, true);

  editWeightProfile = (height: number) =>
    healthyHabitsAPI.patch<ProfileAnswer>(PROFILE, { height }, {}, true);

  updateAppleHealthHeightEntry = (height: number, is_imperial = true) => {
    const body = { height, is_imperial, height_source: EntrySourceModel.appleHealth };
    return healthyHabitsAPI.patch<ProfileAnswer>(PROFILE, body, {}, true);
  };
}

export const weightLogSettingsApi = new WeightLogSettingsAPI();
export const weightProfileApi = new WeightProfileAPI();

/** What the back end says in the body of a refusal. */
export function refusalText(error: ApiError): string | undefined {
  if (error === TIMEOUT) return undefined;
  return (error.response?.data as { data?: string } | undefined)?.data;
}
