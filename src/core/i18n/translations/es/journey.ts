/*
 * Gives the Spanish wording for the journey screens, with its keys checked against the English
 * table; a text may be left out here.
 */
import type { journey as english } from '@/core/i18n/translations/en/journey';
import type { PartialTexts } from '@/core/i18n/translations/PartialTexts';

/**
 * `withPluralForms` copies `ageCount_plural` to `ageCount_other` and `ageCount_many`, so only
 * these two forms are kept.
 */
export const journey: PartialTexts<typeof english> = {
  myWhy: 'Mi motivo',
  whatInspiresYou: '¿Qué lo inspira?',
  addMyWhy: 'Agregar mi motivo',
  myPlan: 'Mi plan',
  startDate: 'Fecha de inicio del programa:',
  addStartDate: 'Agregar fecha de inicio',
  selectYourPlan: 'Seleccione su plan',
  chooseBestPlan: 'Elija el plan más adecuado para usted.',
  habits: 'Hábitos',
  specialtyPlans: 'Planes especializados',
  healthDetails: {
    healthDetails: 'Detalles de salud',
    sex: 'Sexo',
    male: 'Masculino',
    female: 'Femenino',
    preferNotToSay: 'Prefiero no decirlo',
    ageCount: '{{count}} año',
    ageCount_plural: '{{count}} años',
  },
};
