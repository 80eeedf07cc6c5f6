/*
 * Works out nutrition facts and plan portions for one serving. Both sum a figure per unit over the
 * ingredients through perServing, and round only at the end.
 */
import type { Ingredient } from './ingredients';
import { ingredientsOf, type Recipe } from './Recipe';

const GRAMS_IN_HEALTHY_FAT = 5;
const LEAST_PROTEIN_OF_A_LEAN = 15;

function perServing(recipe: Recipe, inOneUnit: (ingredient: Ingredient) => number) {
  const total = ingredientsOf(recipe).reduce((sum, item) => sum + item.amount * inOneUnit(item), 0);
  return total / recipe.servings;
}

export function nutritionFacts(recipe: Recipe) {
  const fat = perServing(recipe, ({ grams }) => grams.fat);
  const carbs = perServing(recipe, ({ grams }) => grams.carbs);
  const protein = perServing(recipe, ({ grams }) => grams.protein);
  // Calories come from the unrounded grams, so they may differ from 9 and 4 times the rounded
  // ones.
  return {
    calories: Math.round(9 * fat + 4 * (carbs + protein)),
    fat: Math.round(fat),
    carbs: Math.round(carbs),
    protein: Math.round(protein),
  };
}

/**
 * The limits belong to the fattier side: 10 grams are "Leaner" and 18 are "Lean".
 */
function leanType(fatGrams: number) {
  if (fatGrams < 10) return 'Leanest';
  return fatGrams < 18 ? 'Leaner' : 'Lean';
}

/** Returns a serving's portions in the plan. One green is half a cup of vegetables, or a whole cup of leafy greens. */
export function portions(recipe: Recipe) {
  // Other portions add 0. Two servings with 3 cups of zucchini noodles thus have 3 * 2 / 2 = 3
  // greens.
  const of = (portion: Ingredient['portion'], inOneUnit: (ingredient: Ingredient) => number) =>
    perServing(recipe, (item) => (item.portion === portion ? inOneUnit(item) : 0));
  const hasLean = of('lean', ({ grams }) => grams.protein) >= LEAST_PROTEIN_OF_A_LEAN;
  return {
    leanType: hasLean ? leanType(of('lean', ({ grams }) => grams.fat)) : '',
    greens: Math.round(of('green', ({ tags }) => (tags.includes('leafy greens') ? 1 : 2))),
    healthyFats: Math.round(of('healthyFat', ({ grams }) => grams.fat / GRAMS_IN_HEALTHY_FAT)),
    condiments: Math.round(of('condiment', ({ grams }) => grams.carbs)),
  };
}
