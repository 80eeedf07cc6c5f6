import { identifier, list, optional, record, text, withFallback } from '@/core/http/shapes';
import { appStorage } from '@/core/storage/appStorage';
import type { CardRecipe } from './CardRecipe';

/** The list is kept per phone, not per member. */
const KEY = 'RecentlyViewedRecipes';
const MOST_KEPT = 5;

const storedRecipes = list(
  record({
    id: identifier,
    displayName: text,
    thumbnailUrl: withFallback(text, ''),
    timeElapsedFriendly: optional(text),
  }),
);

/** Returns the newest first. A list that can't be read counts as empty, and the next recipe starts a new one. */
export async function getRecentlyViewed(): Promise<CardRecipe[]> {
  try {
    return storedRecipes(JSON.parse((await appStorage.getItem(KEY)) ?? '[]'), KEY);
  } catch {
    return [];
  }
}

/** Puts the recipe first, and removes its older entry, even if that has the name in another language. */
export async function addRecentlyViewed(recipe: CardRecipe): Promise<void> {
  const { timeElapsedFriendly, thumbnailUrl, displayName, id } = recipe;
  const others = (await getRecentlyViewed()).filter((entry) => entry.id !== id);
  const entries = [{ timeElapsedFriendly, thumbnailUrl, displayName, id }, ...others];
  await appStorage.setItem(KEY, JSON.stringify(entries.slice(0, MOST_KEPT)));
}
