/*
 * Converts the records of the back end into the entities that the app keeps, and flattens nested
 * lists into tables by ID. normalizr runs processRecipe and processCollection on each record, and
 * the normalize functions return the table along with the IDs in the order received. mergeEntities
 * adds such a table to an existing one, and entitiesOf turns IDs back into entities.
 */
import { normalize, schema } from 'normalizr';
import type { Identifier } from '@/core/http/shapes';
import { roundCalories } from '@/ui/format/numbers';
import type { CollectionRecord, RecipeRecord } from './api';

/** A URL that every device refuses at once, so that the picture's own background shows. */
const NO_IMAGE = 'https://0.0.0.0/';

/**
 * Rounds to whole grams, so 11.6 becomes "12g". A missing value stays undefined and isn't shown as
 * 0.
 */
function inGrams(value: number | undefined) {
  return value === undefined ? undefined : `${Math.round(value)}g`;
}

/**
 * Ingredients and instructions get a key only if the record has them. An undefined key would erase
 * the stored value in mergeEntities. The computed fields come after the spread, so they win over
 * fields of the same name in the record.
 */
export function processRecipe({ ingredients, ...recipe }: RecipeRecord) {
  const { nutritionFacts, directions } = recipe;
  return {
    ...recipe,
    thumbnailUrl: recipe.image?.page ?? NO_IMAGE,
    nutritionalInformation: nutritionFacts
      ? {
          calories: roundCalories(nutritionFacts.calories),
          fat: inGrams(nutritionFacts.fat),
          carbs: inGrams(nutritionFacts.carbs),
          protein: inGrams(nutritionFacts.protein),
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

/**
 * Here the record is spread last: its own `thumbnailUrl` or `displayName`, if present, replaces
 * the derived one.
 */
function processCollection(collection: CollectionRecord) {
  const [image] = collection.images ?? [];
  return {
    thumbnailUrl: image?.page ?? image?.mini,
    displayName: collection.name,
    ...collection,
  };
}

/**
 * Derived from processRecipe, so a field added there is part of the type at once.
 */
export type Recipe = ReturnType<typeof processRecipe>;

/** A collection with the IDs of its recipes in place of the recipes. */
export type CollectionEntity = Omit<ReturnType<typeof processCollection>, 'recipes'> & {
  recipes?: Identifier[];
};

export type ById<Entity> = Record<Identifier, Entity>;

export const recipeSchema = new schema.Entity('recipe', {}, { processStrategy: processRecipe });

export const collectionSchema = new schema.Entity(
  'collection',
  { recipes: [recipeSchema] },
  { processStrategy: processCollection },
);

interface Tables {
  recipe?: ById<Recipe>;
  collection?: ById<CollectionEntity>;
}

/**
 * For no records, normalizr returns no table, hence the empty object.
 */
export function normalizeRecipes(records: RecipeRecord[]) {
  const { entities, result } = normalize<unknown, Tables, Identifier[]>(records, [recipeSchema]);
  return { map: entities.recipe ?? {}, list: result };
}

/**
 * A recipe that is in two collections appears once in `recipes`, and both collections refer to it
 * by its ID.
 */
export function normalizeCollections(records: CollectionRecord[]) {
  const { entities, result } = normalize<unknown, Tables, Identifier[]>(records, [
    collectionSchema,
  ]);
  return { map: entities.collection ?? {}, list: result, recipes: entities.recipe ?? {} };
}

/** Incoming fields replace those of the same name; the others stay. */
export function mergeEntities<Entity>(all: ById<Entity>, map: ById<Entity>): void {
  for (const [id, entity] of Object.entries(map)) {
    // Changes `all` in place. An unknown ID starts from an empty object, so the incoming entity
    // itself isn't stored.
    all[id] = Object.assign(all[id] ?? {}, entity);
  }
}

/** IDs without an entity are left out. */
export function entitiesOf<Entity>(ids: Identifier[], all: ById<Entity>): Entity[] {
  // flatMap drops the empty array that stands in for a missing entity. The order of the IDs is
  // kept, and a repeated ID gives its entity twice.
  return ids.flatMap((id) => all[id] ?? []);
}
