import { constants } from '@/core/configuration/constants';
import { settingText } from '@/core/configuration/environmentConfig';
import { verdaloAPI, verdaloAPIv4 } from '@/core/http/clients';
import type { Query } from '@/core/http/query';
import {
  anything,
  boolean,
  type Identifier,
  identifier,
  list,
  listOrNothingYet,
  number,
  optional,
  type Read,
  record,
  type Shape,
  text,
} from '@/core/http/shapes';
import { i18nService } from '@/core/i18n/i18nService';

const recipeRecord = record({
  id: identifier,
  displayName: text,
  image: optional(record({ page: optional(text) })),
  cookingTime: optional(text),
  timeElapsedFriendly: optional(text),
  prepMinutesElapsed: optional(number),
  numberOfServings: optional(number),
  /** Absent until the recipe is rescaled. */
  adjusted_number_of_servings: optional(number),
  /** While it is set, the servings can't be changed. */
  isLocked: anything,
  leanType: optional(text),
  greens: optional(number),
  healthyFats: optional(number),
  condiments: optional(number),
  calories: optional(number),
  fat: optional(number),
  carbs: optional(number),
  protein: optional(number),
  nutritionFacts: optional(
    record({
      calories: optional(number),
      fat: optional(number),
      carbs: optional(number),
      protein: optional(number),
    }),
  ),
  ingredients: optional(
    list(
      record({
        id: optional(identifier),
        description: optional(text),
        adjusted_description: optional(text),
      }),
    ),
  ),
  directions: anything,
  recipeDirections: optional(list(record({ step_no: number, description: text }))),
  favorite: optional(boolean),
});
export type RecipeRecord = Read<typeof recipeRecord>;

const collectionRecord = record({
  id: identifier,
  name: text,
  images: optional(list(record({ page: optional(text), mini: optional(text) }))),
  recipeCount: optional(number),
  /** The collection's first few recipes. */
  recipes: optional(list(recipeRecord)),
});
export type CollectionRecord = Read<typeof collectionRecord>;

/** The shape of one page of a list. `results` may be missing only if `count` is 0. */
const pageOf =
  <Row>(row: Shape<Row>) =>
  (value: unknown, place: string) => {
    const { count } = record({ count: number })(value, place);
    const results = count === 0 ? listOrNothingYet(row) : list(row);
    return record({ count: number, results })(value, place);
  };
const recipePage = pageOf(recipeRecord);
export type RecipePageRecord = Read<typeof recipePage>;

export interface RecipeQuery {
  query?: string;
  page?: number;
  offset?: number;
  limit?: number;
  /** Cooking times in minutes. */
  time?: readonly number[] | null;
  signatureItems?: Query[string];
  diets?: Query[string];
  cuisines?: Query[string];
}

const TIME_SPAN_MINUTES = 15;

/** A cooking time stands for a span of 15 minutes: 45 means 30 to 45. */
export function getMinTime(time: number | undefined): number | undefined {
  return time && time !== TIME_SPAN_MINUTES ? time - TIME_SPAN_MINUTES : undefined;
}

/** The page, counted from one, on which the recipe at `offset` stands. */
function getPage({ offset, limit }: RecipeQuery): number {
  return Math.floor((offset || 0) / (limit || constants.PAGE_SIZE)) + 1;
}

const emptyIfNull = (value: Query[string]) => (value === null ? '' : value);

export function getSearchQuery(query: RecipeQuery) {
  return {
    q: query.query ?? '',
    page: query.page || getPage(query),
    max_time: emptyIfNull(query.time),
    min_time: getMinTime(query.time?.[0]),
    sig_items: emptyIfNull(query.signatureItems),
    avoidances: emptyIfNull(query.diets),
    vdocs: emptyIfNull(query.cuisines),
  };
}

/** Without a language, the client keeps to the last one that it was given. */
function load<Data>(shape: Shape<Data>, path: string, query: Query, language?: string) {
  return verdaloAPI.reading(shape).get(path, query, { language });
}

class RecipeAPI {
  getCatalogue = (query: Query, language?: string) =>
    load(recipePage, `users/${settingText('CATALOGUE_USER_ID')}/recipes`, query, language);

  getFavorites = async (query: Query) => {
    if (verdaloAPI.userId === undefined) await verdaloAPI.setUserId();
    const { userId } = verdaloAPI;
    if (userId === undefined) return {};
    // Pass the language: this client may have none yet, or still the one from before a language change.
    const language = i18nService.getHeaderRequestLanguage();
    return load(recipePage, `users/${userId}/recipes`, query, language);
  };

  getRecipe = (id: Identifier, servings?: number | null, language?: string) => {
    const path = servings ? `recipes/${id}/scale/${servings}` : `recipes/${id}`;
    return load(recipeRecord, path, { numberOfServings: servings ?? '' }, language);
  };

  getCollections = (page: number, language?: string) =>
    verdaloAPIv4.reading(pageOf(collectionRecord)).get('groups', { page }, { language });

  getCollectionRecipes = (id: Identifier, query: Query, language?: string) =>
    load(recipePage, `groups/${id}/recipes`, query, language);

  addFavorite = (id: Identifier) => verdaloAPI.post(`recipes/${id}/links`);

  /** Silent: its saga tells the member of a failure. */
  removeFavorite = (id: Identifier) =>
    verdaloAPI.delete(`recipes/${id}/links`, {}, {}, { silent: true });
}

export const recipeAPI = new RecipeAPI();
