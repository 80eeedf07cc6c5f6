export interface MyWhy {
  /** The member's own words on what inspires them. */
  myWhy: string;
}

export interface PlanStartDate {
  /** "2026-01-05"; missing or empty before the member has chosen. */
  startDate?: string;
}

export interface MealPlan {
  /** One of `MY_PLAN_IDS`. */
  id: string;
  /** Like the descriptions it may hold a mark for bold letters. */
  name: string;
  description: string;
  shortDescription: string;
}

export interface ActivityLevel {
  /** 1 to 5 */
  id: number;
  name: string;
  description: string;
}

export type ActivityEdit =
  | { activity_level_id: number; is_imperial: boolean; tee: number }
  | { is_imperial: boolean; mswl: string };

interface DietaryItem {
  id: number;
  name: string;
  /** False for what members may have chosen earlier but is no longer offered. */
  active: boolean;
}

export interface DietaryCatalogue {
  dietary_preferences: DietaryItem[];
  avoidances: DietaryItem[];
}

/** Lists of item identifiers. */
export interface DietaryChoices {
  avoidances: number[];
  dietary_preferences: number[];
}

export type BodyPart =
  'chest' | 'right_arm' | 'left_arm' | 'waist' | 'hips' | 'right_thigh' | 'left_thigh';

/** All four are missing for a part that was never measured. */
interface BodyMeasurement {
  value_imperial?: number;
  value_metric?: number;
  diff_imperial?: number;
  diff_metric?: number;
}

export type BodyMeasurements = Partial<Record<BodyPart, BodyMeasurement>>;

export interface BodyPartEntry {
  /** "2026-01-05" */
  log_date: string;
  value_imperial: number;
  value_metric: number;
}

export interface BodyPartPage {
  data: BodyPartEntry[];
  /** Asks for the next page; missing on the last one. */
  cursor?: string | null;
}

interface NewBodyPartEntry {
  log_date: string;
  value: number;
  is_imperial: boolean;
}

/** In requests a body part is written with a hyphen: "right-arm". */
export interface BodyPartAddition {
  bodyPart: string;
  entry: NewBodyPartEntry;
}

/** `date` is the day that the entry has had so far. */
export interface BodyPartChange extends BodyPartAddition {
  date: string;
}

export type BodyPartDeletion = Omit<BodyPartChange, 'entry'>;

export interface NextBodyPartPage {
  bodyPart: string;
  cursor: string;
}
