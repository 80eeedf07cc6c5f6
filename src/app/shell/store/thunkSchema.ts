import { schema } from 'normalizr';
import { collectionSchema, recipeSchema } from '@/recipes/entities';

/**
 * The normalizr schemas by which the recipe back end's nested records become flat tables. Every thunk receives them.
 */
export const thunkSchema = {
  recipe: recipeSchema,
  collection: collectionSchema,
  candidate: new schema.Entity('candidate', {}, { idAttribute: 'candidateId' }),
  client: new schema.Entity('client', {}, { idAttribute: 'clientId' }),
  cuisine: new schema.Entity('cuisine'),
  dietaryRestriction: new schema.Entity('dietaryRestriction'),
};
