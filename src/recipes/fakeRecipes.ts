import { fakeMember } from '@/app/member/fakeMember';
import { constants } from '@/core/configuration/constants';
import { settingText } from '@/core/configuration/environmentConfig';
import { verdaloAPI } from '@/core/http/clients';
import type { FakeRequest } from '@/core/http/fakeServer';
import type { Identifier } from '@/core/http/shapes';
import type { Answers } from '@/core/store/fakeStore';
import type { Slices } from '@/core/store/feature';
import type { Dispatch } from '@/core/store/storeAccess';
import type { CollectionRecord, RecipeRecord } from './api';
import { recipesFeature } from './feature';

const RECIPE_USER_ID = 9001;

// Keys for the `answers` option of `fakeRecipes`.
export const GET_CATALOGUE = `GET users/${settingText('CATALOGUE_USER_ID')}/recipes/`;
export const GET_FAVORITES = `GET users/${RECIPE_USER_ID}/recipes/`;

/** "Recipe 7", as the back end sends it. */
export function recipeRecord(id: Identifier, more: Partial<RecipeRecord> = {}): RecipeRecord {
  return {
    id,
    displayName: `Recipe ${id}`,
    image: { page: `https://pictures.example/${id}.jpg` },
    cookingTime: '45 min',
    timeElapsedFriendly: '45 min',
    prepMinutesElapsed: 45,
    numberOfServings: 4,
    directions: undefined,
    ...more,
  };
}

/** Recipes 1 to `count`. */
export const recipeRecords = (count: number) =>
  Array.from({ length: count }, (_, index) => recipeRecord(index + 1));

/** "Collection 7", as the back end sends it. */
export function collectionRecord(id: number, recipes: RecipeRecord[]): CollectionRecord {
  const images = [{ page: `https://pictures.example/collection-${id}.jpg` }];
  return { id, name: `Collection ${id}`, images, recipeCount: recipes.length, recipes };
}

/** Answers each request with the page of these rows that it asks for. */
export function inPages(rows: unknown[], pageSize: number = constants.PAGE_SIZE) {
  return ({ query }: FakeRequest) => {
    const end = Number(query.page ?? 1) * pageSize;
    return { data: { count: rows.length, results: rows.slice(end - pageSize, end) } };
  };
}

interface Options<State> {
  /** Slices of other features. */
  slices?: Slices<State>;
  answers?: Answers;
}

/** For tests: a member's store with the recipes, and a `dispatch` that takes thunks. */
export function fakeRecipes<State extends object>({ slices, answers }: Options<State> = {}) {
  verdaloAPI.userId = RECIPE_USER_ID;
  const app = fakeMember({
    slices: { ...recipesFeature.slices, ...slices },
    sagas: recipesFeature.listeners,
    answers,
  });
  return { ...app, dispatch: app.store.dispatch as Dispatch };
}
