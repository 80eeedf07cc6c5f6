import { schema } from 'normalizr';

/** A record as the recipe back end sends it: the fields that are read, and whatever else there is. */
interface RecipeRecord {
  displayName?: string;
  image?: { page?: string } | null;
  nutritionFacts?: Partial<Record<'calories' | 'fat' | 'carbs' | 'protein', unknown>> | null;
  ingredients?: { id: number; description?: string; adjusted_description?: string }[];
  directions?: unknown;
  greens?: number;
  healthyFats?: number;
  condiments?: number;
}

interface CollectionRecord {
  name?: string;
  images?: { page?: string; mini?: string }[];
}

/** An address that every device refuses at once, so that the picture's own background shows. */
const NO_IMAGE = 'https://0.0.0.0/';

function rounded(value: unknown, step: number, unit = ''): unknown {
  if (typeof value !== 'number') return value;
  const nearest = Math.round(value / step) * step;
  return unit ? `${nearest}${unit}` : nearest;
}

function processRecipe(recipe: RecipeRecord) {
  const { nutritionFacts, ingredients, directions } = recipe;
  return {
    ...recipe,
    thumbnailUrl: recipe.image?.page ?? NO_IMAGE,
    nutritionalInformation: nutritionFacts
      ? {
          calories: rounded(nutritionFacts.calories, 10),
          fat: rounded(nutritionFacts.fat, 1, 'g'),
          carbs: rounded(nutritionFacts.carbs, 1, 'g'),
          protein: rounded(nutritionFacts.protein, 1, 'g'),
        }
      : {},
    ...(ingredients && {
      ingredients: ingredients.map(({ id, description, adjusted_description }) => ({
        id,
        displayName: adjusted_description || description,
      })),
    }),
    ...(directions !== undefined && { instructions: directions }),
    greens: recipe.greens || 0,
    healthyFats: recipe.healthyFats || 0,
    condiments: recipe.condiments || 0,
  };
}

function processCollection(collection: CollectionRecord) {
  const [image] = collection.images ?? [];
  return {
    thumbnailUrl: image?.page ?? image?.mini,
    displayName: collection.name,
    ...collection,
  };
}

const recipe = new schema.Entity('recipe', {}, { processStrategy: processRecipe });

/** How nested records of the recipe back end are laid out in flat tables; every command function gets it. */
export const thunkSchema = {
  recipe,
  collection: new schema.Entity(
    'collection',
    { recipes: [recipe] },
    { processStrategy: processCollection },
  ),
  candidate: new schema.Entity('candidate', {}, { idAttribute: 'candidateId' }),
  client: new schema.Entity('client', {}, { idAttribute: 'clientId' }),
  cuisine: new schema.Entity('cuisine'),
  dietaryRestriction: new schema.Entity('dietaryRestriction'),
};
