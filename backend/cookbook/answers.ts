/*
 * Turns a Recipe into the JSON shape of a response, in the reader's language. recipeAnswer
 * combines the stored texts with the nutrition facts, the portions and the described ingredients,
 * and uses pictureAnswer for the image.
 */
import { describeAmount, type Language } from './ingredients';
import { nutritionFacts, portions } from './nutrition';
import { ingredientsOf, pictureName, type Recipe } from './Recipe';

/** What a recipe's response depends on, besides the recipe and the servings. */
export interface Reader {
  language: Language;
  picturesRoot: string;
  /**
   * Matched by object identity, so it must hold the catalogue's own objects, not copies.
   */
  favorites: Set<Recipe>;
}

/**
 * 75 minutes give "1 hr 15 min" and 60 give "1 hr", since a zero part is falsy and filtered out.
 */
function timeText(minutes: number, language: Language) {
  const hours = Math.floor(minutes / 60);
  const parts = [
    hours && `${hours} ${language === 'en' ? 'hr' : 'h'}`,
    minutes % 60 && `${minutes % 60} min`,
  ];
  return parts.filter(Boolean).join(' ');
}

export function pictureAnswer(recipe: Recipe, { picturesRoot }: Reader) {
  const address = `${picturesRoot}/${pictureName(recipe)}`;
  return { page: address, mini: address };
}

/** With `servings`, each ingredient also has its amount for that many servings. */
export function recipeAnswer(recipe: Recipe, reader: Reader, servings?: number) {
  const { language, favorites } = reader;
  const [displayName, ...directions] = recipe[language];
  const facts = nutritionFacts(recipe);
  const time = timeText(recipe.minutes, language);
  // With 6 servings of a recipe for 2, 12 ounces are described as 36; without servings the
  // adjusted fields are undefined, which JSON leaves out.
  return {
    id: recipe.id,
    displayName,
    image: pictureAnswer(recipe, reader),
    cookingTime: time,
    timeElapsedFriendly: time,
    prepMinutesElapsed: recipe.minutes,
    numberOfServings: recipe.servings,
    adjusted_number_of_servings: servings,
    isLocked: recipe.isLocked ?? false,
    ...portions(recipe),
    ...facts,
    nutritionFacts: facts,
    ingredients: ingredientsOf(recipe).map((item, index) => ({
      id: index + 1,
      description: describeAmount(item.amount, item, language),
      adjusted_description:
        servings && describeAmount((item.amount * servings) / recipe.servings, item, language),
    })),
    directions: directions.join('\n'),
    recipeDirections: directions.map((description, index) => ({ step_no: index + 1, description })),
    favorite: favorites.has(recipe),
  };
}
