import type { Feature } from '@/core/store/feature';
import { listenForRemoteFromFavorites } from '@/recipes/favorites/sagas';
import {
  collectionReducer,
  cuisineReducer,
  dietaryRestrictionReducer,
  type RecipeSlices,
  recipeReducer,
} from './reducer';

export const recipesFeature: Feature<RecipeSlices> = {
  slices: {
    recipe: recipeReducer,
    collection: collectionReducer,
    cuisine: cuisineReducer,
    dietaryRestriction: dietaryRestrictionReducer,
  },
  listeners: [listenForRemoteFromFavorites],
};
