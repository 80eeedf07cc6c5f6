export const TRIMORA_5_AND_1_PLAN_ID = '5and1';
export const TRIMORA_5_AND_1_ACTIVE_PLAN_ID = '5and1Active';
export const TRIMORA_4_AND_2_AND_1_PLAN_ID = '4and2and1';
export const TRIMORA_4_AND_2_ACTIVE_PLAN_ID = '4and2Active';
export const TRIMORA_5_AND_2_AND_2_PLAN_ID = '5and2and2';
export const VITAMORA_3_AND_3_PLAN_ID = '3and3';
export const VITAMORA_3_AND_3_ACTIVE_PLAN_ID = '3and3Active';
export const NURSING_MOTHERS_PLAN_ID = 'nursingMothers';
export const GOUT_PLAN_ID = 'gout';
export const TEEN_BOYS_PLAN_ID = 'teenBoys';
export const TEEN_GIRLS_PLAN_ID = 'teenGirls';
export const NO_PLAN_ID = 'noPlan';

/** In the order in which the `MyPlan` screen lists them. */
export const MY_PLAN_IDS = [
  TRIMORA_5_AND_1_PLAN_ID,
  TRIMORA_5_AND_1_ACTIVE_PLAN_ID,
  TRIMORA_4_AND_2_AND_1_PLAN_ID,
  TRIMORA_4_AND_2_ACTIVE_PLAN_ID,
  TRIMORA_5_AND_2_AND_2_PLAN_ID,
  VITAMORA_3_AND_3_PLAN_ID,
  VITAMORA_3_AND_3_ACTIVE_PLAN_ID,
  NURSING_MOTHERS_PLAN_ID,
  GOUT_PLAN_ID,
  TEEN_BOYS_PLAN_ID,
  TEEN_GIRLS_PLAN_ID,
  NO_PLAN_ID,
] as const;

/** The product's first letters. A plan with them in its name is a specialty plan. */
export const PLAN_LETTERS = 'KELV';
/** How `PLAN_LETTERS` are written in the back end's plan texts. */
export const PLAN_MARKER = `<b>${PLAN_LETTERS}</b>`;
