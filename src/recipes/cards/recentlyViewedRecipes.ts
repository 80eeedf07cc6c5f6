import { identifier, list, optional, record, text, withFallback } from '@/core/http/shapes';
import { appStorage } from '@/core/storage/appStorage';
import type { CardRecipe } from './CardRecipe';

/** Of the phone, not of one member. */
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

/** The newest first. A list that can't be read counts as none, and the next recipe begins a new one. */
export async function getRecentlyViewed(): Promise<CardRecipe[]> {
  try {
    return storedRecipes(JSON.parse((await appStorage.getItem(KEY)) ?? '[]'), KEY);
  } catch {
    return [];
  }
}

/** Puts the recipe first, and nowhere else, whatever language it was last seen in. */
export async function addRecentlyViewed(recipe: CardRecipe): Promise<void> {
  const { timeElapsedFriendly, thumbnailUrl, displayName, id } = recipe;
  const others = (await getRecentlyViewed()).filter((entry) => entry.id !== id);
  const entries = [{ timeElapsedFriendly, thumbnailUrl, displayName, id }, ...others];
  await appStorage.setItem(KEY, JSON.stringify(entries.slice(0, MOST_KEPT)));
}
