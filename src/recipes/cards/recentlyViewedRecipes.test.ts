/*
 * Tests the stored list of recently viewed recipes through its two functions and, where the stored
 * text itself matters, directly through `appStorage`.
 */
import { appStorage } from '@/core/storage/appStorage';
import { Logger } from '@/core/telemetry/Logger';
import { addRecentlyViewed, getRecentlyViewed } from './recentlyViewedRecipes';

const KEY = 'RecentlyViewedRecipes';

/**
 * Has both times, so that a test can tell which of them is stored.
 */
const recipe = (id: number, displayName = `Recipe ${id}`) => ({
  id,
  displayName,
  thumbnailUrl: `${id}.jpg`,
  cookingTime: '40 min',
  timeElapsedFriendly: '45 min',
});

beforeEach(() => appStorage.removeItem(KEY));

// The newest comes first and five are kept: a sixth recipe pushes out 1. Seeing 2 again moves it
// to the front of 5, 4, 3, 2, 1, and nothing is dropped.
test.each([
  { viewed: [1, 2, 3], kept: [3, 2, 1] },
  { viewed: [1, 2, 3, 4, 5, 6], kept: [6, 5, 4, 3, 2] },
  { viewed: [1, 2, 3, 4, 5, 2], kept: [2, 5, 4, 3, 1] },
])('after the recipes $viewed the list is $kept', async ({ viewed, kept }) => {
  for (const id of viewed) await addRecentlyViewed(recipe(id));
  expect((await getRecentlyViewed()).map(({ id }) => id)).toEqual(kept);
});

test('a recipe that is seen again in Spanish is stored once, with no more than its card shows', async () => {
  await addRecentlyViewed(recipe(1));
  await addRecentlyViewed(recipe(1, 'Receta 1'));
  // Compares the exact text, so the order of the keys counts too. `cookingTime` is not stored;
  // `timeElapsedFriendly` is.
  expect(await appStorage.getItem(KEY)).toBe(
    '[{"timeElapsedFriendly":"45 min","thumbnailUrl":"1.jpg","displayName":"Receta 1","id":1}]',
  );
});

// Covers text cut off midway, an object instead of a list, a null entry and a name that isn't
// text.
test.each(['[{"id":', '{}', '[null]', '[{"id":1,"displayName":5}]'])(
  'the unreadable list %s begins anew',
  async (text) => {
    jest.spyOn(Logger, 'error').mockImplementation();
    await appStorage.setItem(KEY, text);
    expect(await getRecentlyViewed()).toEqual([]);
    await addRecentlyViewed(recipe(1));
    expect(await getRecentlyViewed()).toHaveLength(1);
  },
);
