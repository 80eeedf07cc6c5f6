import { i18nService } from '@/core/i18n/i18nService';
import { BodyCompositionModel } from '@/trackers/entry/vocabulary';

/** What actions and requests call a part. Screens hold its number, the `BodyCompositionModel`. */
export type BodyCompositionPartName = keyof typeof BodyCompositionModel;

/** In the order of the parts' numbers. */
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

export const getBodyCompositionPartName = (part: BodyCompositionModel) =>
  BodyCompositionModel[part] as BodyCompositionPartName;

export const getBodyCompositionTitle = (part: BodyCompositionModel) =>
  i18nService.t(BodyCompositionData[part].title);

export const getBodyCompositionLogTitle = (part: BodyCompositionModel) =>
  i18nService.t(BodyCompositionData[part].logTitle);

export const getBodyCompositionTealiumName = (part: BodyCompositionModel) =>
  BodyCompositionData[part].tealiumName;

export const getBodyCompositionTealiumScreen = (part: BodyCompositionModel) =>
  `${getBodyCompositionTealiumName(part)}_body_composition`;

export const getBodyCompositionTealiumHistory = (part: BodyCompositionModel) =>
  `${getBodyCompositionTealiumName(part)}_history`;
