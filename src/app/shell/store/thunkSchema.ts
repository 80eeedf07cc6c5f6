import { schema } from 'normalizr';
import { collectionSchema, recipeSchema } from '@/recipes/entities';

/** How nested records of the recipe back end are laid out in flat tables; every command function gets it. */
export const thunkSchema = {
  recipe: recipeSchema,
  collection: collectionSchema,
  candidate: new schema.Entity('candidate', {}, { idAttribute: 'candidateId' }),
  client: new schema.Entity('client', {}, { idAttribute: 'clientId' }),
  cuisine: new schema.Entity('cuisine'),
  dietaryRestriction: new schema.Entity('dietaryRestriction'),
};
