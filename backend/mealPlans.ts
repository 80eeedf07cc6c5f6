/**
 * Holds the texts of the meal plans in English and Spanish, and looks them up by plan id. The
 * table has one entry for each id, with a tuple of name, short text and long text in both
 * languages, so the type checker reports a plan that lacks a translation. Callers take the ids
 * from `mealPlanIds`, both to list the plans and to check a choice, and pass one of them with a
 * language to `mealPlan`. Some texts contain bold tags, which are passed on unchanged.
 */
type PlanLanguage = 'EN' | 'ES';

/** Plans with "KELV" in their name are specialty plans: the app hides them until the member expands that section. */
const texts: Record<string, Record<PlanLanguage, [name: string, short: string, long: string]>> = {
  '5and1': {
    EN: [
      '5 & 1 Plan',
      'Five Zestlets, one meal',
      'Five <b>KELV</b>ORA Zestlets and one lean and green meal a day, for steady weight loss.',
    ],
    ES: [
      'Plan 5 y 1',
      'Cinco Zestlets, una comida',
      'Cinco Zestlets <b>KELV</b>ORA y una comida magra y verde al día, para bajar de peso a buen ritmo.',
    ],
  },
  '5and1Active': {
    EN: [
      '5 & 1 Active Plan',
      'Five and one, for active days',
      'The 5 & 1 Plan with extra protein for members who exercise.',
    ],
    ES: [
      'Plan 5 y 1 Activo',
      'Cinco y una, para días activos',
      'El Plan 5 y 1 con más proteína para quienes hacen ejercicio.',
    ],
  },
  '4and2and1': {
    EN: [
      '4 & 2 & 1 Plan',
      'Four Zestlets, two meals, one snack',
      'Four Zestlets, two lean and green meals and one healthy snack a day.',
    ],
    ES: [
      'Plan 4, 2 y 1',
      'Cuatro Zestlets, dos comidas, un bocadillo',
      'Cuatro Zestlets, dos comidas magras y verdes y un bocadillo saludable al día.',
    ],
  },
  '4and2Active': {
    EN: [
      '4 & 2 Active Plan',
      'Four and two, for active days',
      'Four Zestlets and two larger meals a day for members who exercise.',
    ],
    ES: [
      'Plan 4 y 2 Activo',
      'Cuatro y dos, para días activos',
      'Cuatro Zestlets y dos comidas más grandes al día para quienes hacen ejercicio.',
    ],
  },
  '5and2and2': {
    EN: [
      '5 & 2 & 2 Plan',
      'Five Zestlets, two meals, two snacks',
      'A gentler pace: five Zestlets, two meals and two healthy snacks a day.',
    ],
    ES: [
      'Plan 5, 2 y 2',
      'Cinco Zestlets, dos comidas, dos bocadillos',
      'Un ritmo más suave: cinco Zestlets, dos comidas y dos bocadillos saludables al día.',
    ],
  },
  '3and3': {
    EN: [
      '3 & 3 Plan',
      'Three meals, three Zestlets',
      'Three balanced meals and three <b>KELV</b>ORA Zestlets a day, to keep the weight you reached.',
    ],
    ES: [
      'Plan 3 y 3',
      'Tres comidas, tres Zestlets',
      'Tres comidas balanceadas y tres Zestlets <b>KELV</b>ORA al día, para mantener el peso que alcanzó.',
    ],
  },
  '3and3Active': {
    EN: [
      '3 & 3 Active Plan',
      'Three and three, for active days',
      'The 3 & 3 Plan with amino acids and whey protein around exercise.',
    ],
    ES: [
      'Plan 3 y 3 Activo',
      'Tres y tres, para días activos',
      'El Plan 3 y 3 con aminoácidos y proteína de suero alrededor del ejercicio.',
    ],
  },
  nursingMothers: {
    EN: [
      '<b>KELV</b>ORA for Nursing Mothers',
      'For mothers who breastfeed',
      'Three Zestlets and three meals with the calories that a nursing mother needs.',
    ],
    ES: [
      '<b>KELV</b>ORA para madres lactantes',
      'Para madres que amamantan',
      'Tres Zestlets y tres comidas con las calorías que necesita una madre lactante.',
    ],
  },
  gout: {
    EN: [
      '<b>KELV</b>ORA for Gout',
      'For members with gout',
      'Meals low in purines, with the amounts of protein spread over the day.',
    ],
    ES: [
      '<b>KELV</b>ORA para la gota',
      'Para miembros con gota',
      'Comidas bajas en purinas, con la proteína repartida durante el día.',
    ],
  },
  teenBoys: {
    EN: [
      '<b>KELV</b>ORA for Teen Boys',
      'For boys of 13 to 17',
      'Four Zestlets, two meals and snacks for boys who are still growing.',
    ],
    ES: [
      '<b>KELV</b>ORA para chicos adolescentes',
      'Para chicos de 13 a 17 años',
      'Cuatro Zestlets, dos comidas y bocadillos para chicos en crecimiento.',
    ],
  },
  teenGirls: {
    EN: [
      '<b>KELV</b>ORA for Teen Girls',
      'For girls of 13 to 17',
      'Four Zestlets, one meal and snacks for girls who are still growing.',
    ],
    ES: [
      '<b>KELV</b>ORA para chicas adolescentes',
      'Para chicas de 13 a 17 años',
      'Cuatro Zestlets, una comida y bocadillos para chicas en crecimiento.',
    ],
  },
  noPlan: {
    EN: ['No plan', 'Not on a plan', 'I am not following a plan at the moment.'],
    ES: ['Sin plan', 'Sin un plan', 'Por ahora no sigo ningún plan.'],
  },
};

/**
 * The ids come in the order in which the table lists them, and the list of plans is answered in
 * that order. JavaScript moves keys that are plain whole numbers to the front, so an id such as
 * "7" would break the order, while "5and1" doesn't. A plan added to the table can be listed and
 * chosen without a further change.
 */
export const mealPlanIds = Object.keys(texts);

/**
 * Takes the tuple apart by position, so its order in the table matters: "5and1" with "ES" gives
 * the name "Plan 5 y 1" and the short description "Cinco Zestlets, una comida". An id that isn't
 * in the table gets empty texts as well, without an error, so check a member's choice against
 * `mealPlanIds` before storing it.
 */
export function mealPlan(id: string, language: PlanLanguage) {
  // If the member hasn't chosen a plan, `id` is empty, and so are the texts.
  const [name, shortDescription, description] = texts[id]?.[language] ?? ['', '', ''];
  // The id goes back as it came in, even when no plan was found.
  return { id, name, shortDescription, description };
}
