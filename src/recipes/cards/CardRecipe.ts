import type { Identifier } from '@/core/http/shapes';

/** What a card needs of a recipe. The details screen can't count on more until it has loaded. */
export interface CardRecipe {
  id: Identifier;
  displayName: string;
  thumbnailUrl: string;
  cookingTime?: string | number;
  /** Recently viewed recipes have only this time, and no `cookingTime`. */
  timeElapsedFriendly?: string;
}

export function toCardRecipe(recipe: CardRecipe): CardRecipe {
  const { id, displayName, thumbnailUrl, cookingTime, timeElapsedFriendly } = recipe;
  return { id, displayName, thumbnailUrl, cookingTime, timeElapsedFriendly };
}
