import { type ErrorBody, isRefusal } from '@/core/http/errors';
import {
  boolean,
  dayText,
  envelope,
  type Identifier,
  identifier,
  identifierText,
  list,
  listOrNothingYet,
  Misfit,
  number,
  optional,
  orNothingYet,
  type Read,
  record,
  type Shape,
  text,
  textOrNumber,
  unlessRefused,
  withFallback,
} from '@/core/http/shapes';

const textOrEmpty = withFallback(text, '');

export const myWhy = orNothingYet(
  record({
    /** The member's own words on what inspires them. */
    myWhy: textOrEmpty,
  }),
);
export type MyWhy = Read<typeof myWhy>;

export const planStartDate = orNothingYet(
  record({
    /** "2026-01-05"; empty before the member has chosen. */
    startDate: withFallback(dayText, ''),
  }),
);
export type PlanStartDate = Read<typeof planStartDate>;

const planTexts = {
  /** May contain `PLAN_MARKER`, as may the descriptions. */
  name: textOrEmpty,
  description: textOrEmpty,
  shortDescription: textOrEmpty,
};

export const mealPlan = record({
  /** One of `MY_PLAN_IDS`. */
  id: identifierText,
  ...planTexts,
});
export type MealPlan = Read<typeof mealPlan>;

/** The `id` is empty before the member has chosen. */
export const chosenMealPlan = orNothingYet(
  record({ id: withFallback(identifierText, ''), ...planTexts }),
);

export const activityLevel = record({
  /** 1 to 5 */
  id: number,
  name: text,
  description: textOrEmpty,
});
export type ActivityLevel = Read<typeof activityLevel>;

export type ActivityEdit = { activity_level_id: number; tee: number } | { mswl: string };

const dietaryItem = record({
  id: identifier,
  name: text,
  /** False for an item that is no longer offered. Members may have chosen it earlier. */
  active: withFallback(boolean, false),
});
export type DietaryItem = Read<typeof dietaryItem>;

export const dietaryCatalogue = record({
  dietary_preferences: optional(list(dietaryItem)),
  avoidances: optional(list(dietaryItem)),
});
export type DietaryCatalogue = Read<typeof dietaryCatalogue>;

/** Throws if one item can't be read. A save replaces the whole list, so skipping the item would delete it. */
const chosenItems: Shape<Identifier[]> = (value, place) => {
  const items = value || [];
  if (!Array.isArray(items)) throw new Misfit(place, 'a list');
  return items.map((item) => identifier(item, `${place}[]`));
};

/** Lists of item identifiers. */
export const dietaryChoices = record({
  avoidances: chosenItems,
  dietary_preferences: chosenItems,
});
export type DietaryChoices = Read<typeof dietaryChoices>;

interface SavedDietaryChoices {
  data: DietaryChoices;
}

export const nothingSaved: SavedDietaryChoices = {
  data: { avoidances: [], dietary_preferences: [] },
};

/**
 * Before the member's first save, the response has no `data`. Neither has a refusal that is sent with a success status,
 * but that one names its error.
 */
export const savedDietaryChoices: Shape<SavedDietaryChoices> = (value, place) => {
  const { data, errorDetails } = (value || {}) as { data?: unknown } & ErrorBody;
  const isEmpty = !data && !isRefusal(value) && !errorDetails;
  return isEmpty ? nothingSaved : envelope(dietaryChoices)(value, place);
};

/** All four are missing for a part that was never measured. */
const bodyMeasurement = optional(
  record({
    value_imperial: optional(number),
    value_metric: optional(number),
    diff_imperial: optional(number),
    diff_metric: optional(number),
  }),
);

export const bodyMeasurements = record({
  chest: bodyMeasurement,
  right_arm: bodyMeasurement,
  left_arm: bodyMeasurement,
  waist: bodyMeasurement,
  hips: bodyMeasurement,
  right_thigh: bodyMeasurement,
  left_thigh: bodyMeasurement,
});
export type BodyMeasurements = Read<typeof bodyMeasurements>;
export type BodyPart = keyof BodyMeasurements;

const bodyPartEntry = record({
  /** "2026-01-05" */
  log_date: dayText,
  value_imperial: number,
  value_metric: number,
});
export type BodyPartEntry = Read<typeof bodyPartEntry>;

export const bodyPartPage = unlessRefused(
  record({
    data: listOrNothingYet(bodyPartEntry),
    /** Asks for the next page; missing on the last one. */
    cursor: optional(textOrNumber),
  }),
);
export type BodyPartPage = Read<typeof bodyPartPage>;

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

/** `date` is the entry's day before the change. */
export interface BodyPartChange extends BodyPartAddition {
  date: string;
}

export type BodyPartDeletion = Omit<BodyPartChange, 'entry'>;

export interface NextBodyPartPage {
  bodyPart: string;
  cursor: string | number;
}
