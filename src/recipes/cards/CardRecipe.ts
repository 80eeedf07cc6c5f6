import type { Identifier } from '@/core/http/shapes';

/** What a card needs of a recipe, and so all that the details screen can count on before its load. */
export interface CardRecipe {
  id: Identifier;
  displayName: string;
  thumbnailUrl: string;
  cookingTime?: string | number;
  /** The only time that a recently viewed recipe has. */
  timeElapsedFriendly?: string;
}

export function toCardRecipe(recipe: CardRecipe): CardRecipe {
  const { id, displayName, thumbnailUrl, cookingTime, timeElapsedFriendly } = recipe;
  return { id, displayName, thumbnailUrl, cookingTime, timeElapsedFriendly };
}
