/*
 * Maps the number of a body-composition part to its request name, translated titles and analytics
 * names. The getters look the number up in the enum or in the table, so a new part needs an entry
 * in both, at the same position.
 */
import { i18nService } from '@/core/i18n/i18nService';

/** Screens hold a part's number, actions and requests carry its name: `BodyCompositionModel[1]` is "fat-percentage". */
export enum BodyCompositionModel {
  /**
   * Numbering starts at 0, so `bmi` is falsy: compare a part with undefined instead of testing its
   * truth.
   */
  bmi,
  'fat-percentage',
  'lean-mass',
}

export type BodyCompositionPartName = keyof typeof BodyCompositionModel;

/** Indexed by `BodyCompositionModel`, so the order matters. */
export const BodyCompositionData = [
  {
    id: BodyCompositionModel.bmi,
    title: 'bodyComposition.bmi',
    logTitle: 'bodyComposition.bmiLog',
    tealiumName: 'bmi',
  },
  {
    id: BodyCompositionModel['fat-percentage'],
    title: 'bodyComposition.bodyFat',
    logTitle: 'bodyComposition.fatLog',
    tealiumName: 'body_fat_percentage',
  },
  {
    id: BodyCompositionModel['lean-mass'],
    title: 'journey.bodyComposition.leanMass',
    logTitle: 'bodyComposition.leanLog',
    tealiumName: 'lean_body_mass',
  },
] as const;

/**
 * A numeric enum also maps numbers back to keys, but TypeScript types the result as a plain
 * string, hence the cast.
 */
export const getBodyCompositionPartName = (part: BodyCompositionModel) =>
  BodyCompositionModel[part] as BodyCompositionPartName;

export const getBodyCompositionTitle = (part: BodyCompositionModel) =>
  i18nService.t(BodyCompositionData[part].title);

export const getBodyCompositionLogTitle = (part: BodyCompositionModel) =>
  i18nService.t(BodyCompositionData[part].logTitle);

export const getBodyCompositionTealiumName = (part: BodyCompositionModel) =>
  BodyCompositionData[part].tealiumName;

/**
 * For BMI this gives `bmi_body_composition`.
 */
export const getBodyCompositionTealiumScreen = (part: BodyCompositionModel) =>
  `${getBodyCompositionTealiumName(part)}_body_composition`;

export const getBodyCompositionTealiumHistory = (part: BodyCompositionModel) =>
  `${getBodyCompositionTealiumName(part)}_history`;
