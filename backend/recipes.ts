/*
 * Serves the recipe catalogue, its collections and each member's favourites as a web API. A
 * request first becomes a reader, which holds the language, the root of the picture links and the
 * favourites, and the answers are built for that reader. Lists of recipes take one path: search
 * filters them, then a single page is cut out and converted. Favourites and recipe users are kept
 * per member and changed in place by the routes.
 */
import { join } from 'node:path';
import { pictureAnswer, type Reader, recipeAnswer } from './cookbook/answers';
import { RECIPES } from './cookbook/catalogue';
import { COLLECTIONS, type Collection } from './cookbook/collections';
import type { Recipe } from './cookbook/Recipe';
import { search } from './cookbook/search';
import {
  bodyFields,
  type Operation,
  operations,
  Refusal,
  readText,
  signedInMember,
} from './operations';
import { servePictures } from './pictures';
import { perMember } from './state';

/** The user whose list of recipes is the whole catalogue. A member's list is their favourites. */
const CATALOGUE_USER_ID = 1;
const RECIPES_ON_A_PAGE = 20;
const COLLECTIONS_ON_A_PAGE = 5;
const RECIPES_IN_A_PREVIEW = 6;
const MOST_SERVINGS = 10;
/**
 * Each ID must be in the catalogue, because findById throws for one that is not, and that would
 * refuse requests of members with a history.
 */
const STARTING_FAVORITE_IDS = [502, 505, 508];

function findById<Item extends { id: number }>(items: Item[], id: string | number): Item {
  // An ID that is no number becomes NaN, which equals nothing, and so ends in the 404.
  const item = items.find((candidate) => candidate.id === Number(id));
  if (!item) throw new Refusal(404, `There is nothing with the id ${id}`);
  return item;
}

function pageAnswer<Item>(
  { req }: Operation,
  items: Item[],
  size: number,
  answer: (item: Item) => object,
) {
  // With || instead of ??, an empty "page=" also means page 1. The text "0" is not empty, so it
  // stays 0 and is refused.
  const page = Number(req.query('page') || 1);
  if (!Number.isInteger(page) || page < 1) throw new Refusal(400, '"page" must be 1, 2, 3, …');
  // The count covers all pages. Page 2 of 20 takes the items 20 to 39, and a page past the end is
  // empty.
  return { count: items.length, results: items.slice((page - 1) * size, page * size).map(answer) };
}

/**
 * recipeCount tells the full number, while the recipes are cut to a preview.
 */
function collectionAnswer(collection: Collection, reader: Reader) {
  const { id, coverId, recipes } = collection;
  return {
    id,
    name: collection[reader.language],
    images: [pictureAnswer(findById(RECIPES, coverId), reader)],
    recipeCount: recipes.length,
    recipes: recipes.slice(0, RECIPES_IN_A_PREVIEW).map((recipe) => recipeAnswer(recipe, reader)),
  };
}

export function recipeOperations() {
  // User 1000123 becomes 9000123 here. The offset keeps members away from the ID that stands for
  // the catalogue. The e-mail address starts as the account's and is then changed separately.
  const recipeUserOf = perMember(({ account }) => ({
    id: Number(account.userId) + 8_000_000,
    email: account.emailAddress,
  }));
  // The set holds the catalogue's own objects, so adding a recipe again has no effect and deleting
  // finds it. It also keeps the order of adding.
  const favoritesOf = perMember(
    ({ historyDays }) =>
      new Set(historyDays > 0 ? STARTING_FAVORITE_IDS.map((id) => findById(RECIPES, id)) : []),
  );

  // Refuses requests without a member, so handlers that start with it need no check of their own.
  const readerOf = (context: Operation): Reader => ({
    language: context.req.header('accept-language')?.startsWith('es') ? 'es' : 'en',
    // Use the host of the request: a phone reaches this machine under another host than a local browser does.
    picturesRoot: new URL('/recipes/pictures', context.req.url).href,
    favorites: favoritesOf(signedInMember(context)),
  });
  const recipePage = (context: Operation, recipes: Recipe[]) => {
    const reader = readerOf(context);
    // Search comes before paging, so the count and the pages refer to what was found.
    const found = search(recipes, context.req.query(), reader.language);
    return context.json(
      pageAnswer(context, found, RECIPES_ON_A_PAGE, (recipe) => recipeAnswer(recipe, reader)),
    );
  };

  // The pictures are the one route that does not ask for a member, so an image can load without a
  // token.
  return operations()
    .get('/api/v3/user', (context) => context.json(recipeUserOf(signedInMember(context))))
    .put('/api/v3/user', (context) => {
      const recipeUser = recipeUserOf(signedInMember(context));
      recipeUser.email = readText(bodyFields(context), 'email');
      return context.json(recipeUser);
    })
    .get('/api/v3/users/:id/recipes', (context) => {
      const member = signedInMember(context);
      const id = Number(context.req.param('id'));
      // The catalogue must be tested first, since its ID belongs to no member and would otherwise
      // get the 403.
      if (id === CATALOGUE_USER_ID) return recipePage(context, RECIPES);
      if (id !== recipeUserOf(member).id) throw new Refusal(403, 'These are not your favorites');
      return recipePage(context, [...favoritesOf(member)]);
    })
    .get('/api/v3/recipes/:id', (context) => {
      const reader = readerOf(context);
      return context.json(recipeAnswer(findById(RECIPES, context.req.param('id')), reader));
    })
    .get('/api/v3/recipes/:id/scale/:servings', (context) => {
      const reader = readerOf(context);
      const recipe = findById(RECIPES, context.req.param('id'));
      const servings = Number(context.req.param('servings'));
      // A locked recipe is refused for any number, even the one it is written for.
      if (recipe.isLocked) throw new Refusal(400, 'The servings of this recipe are fixed');
      if (!Number.isInteger(servings) || servings < 1 || servings > MOST_SERVINGS) {
        throw new Refusal(400, `The servings must be 1 to ${MOST_SERVINGS}`);
      }
      return context.json(recipeAnswer(recipe, reader, servings));
    })
    .post('/api/v3/recipes/:id/links', (context) => {
      // An unknown recipe is refused before the set changes.
      favoritesOf(signedInMember(context)).add(findById(RECIPES, context.req.param('id')));
      return context.json({}, 201);
    })
    .delete('/api/v3/recipes/:id/links', (context) => {
      // Removing a recipe that is no favourite changes nothing and still succeeds.
      favoritesOf(signedInMember(context)).delete(findById(RECIPES, context.req.param('id')));
      return context.json({});
    })
    .get('/api/v4/groups', (context) => {
      const reader = readerOf(context);
      return context.json(
        pageAnswer(context, COLLECTIONS, COLLECTIONS_ON_A_PAGE, (collection) =>
          collectionAnswer(collection, reader),
        ),
      );
    })
    .get('/api/v3/groups/:id/recipes', (context) =>
      recipePage(context, findById(COLLECTIONS, context.req.param('id')).recipes),
    )
    .get('/pictures/:name', servePictures(join(__dirname, 'cookbook', 'pictures')));
}
