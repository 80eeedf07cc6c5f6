/** Indexed by `BodyCompositionModel`, so the order matters. */
export const pageTexts = [
  {
    name: 'bodyComposition.bmi',
    addHint: 'bodyComposition.addBmi',
    addOrSyncHint: 'bodyComposition.addOrSyncBmi',
    aboutTitle: 'bodyComposition.aboutBmi',
    aboutText: 'bodyComposition.aboutBmiDescription',
  },
  {
    name: 'bodyComposition.bodyFat',
    addHint: 'bodyComposition.addBodyFat',
    addOrSyncHint: 'bodyComposition.addOrSyncBodyFat',
    aboutTitle: 'bodyComposition.aboutBodyFat',
    aboutText: 'bodyComposition.aboutBodyFatDescription',
  },
  {
    name: 'bodyComposition.leanBodyMass',
    addHint: 'bodyComposition.addLeanMass',
    addOrSyncHint: 'bodyComposition.addOrSyncLeanMass',
    aboutTitle: 'bodyComposition.aboutLeanBodyMass',
    aboutText: 'bodyComposition.aboutLeanBodyMassDescription',
  },
] as const;
