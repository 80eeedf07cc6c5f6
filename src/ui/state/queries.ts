/** Names of queries, and those that are asked again together. */
export const queries = {
  GetGroceryListIngredients: 'GetGroceryListIngredients',
  GroceryListRecipes: 'GroceryListRecipes',
  DeleteMenuRecipes: 'DeleteMenuRecipes',
  GetCoachStats: 'GetCoachStats',
  GetCurrentUser: 'GetCurrentUser',
  dependencies: {
    groceryList: ['GroceryListRecipes', 'GetGroceryListIngredients', 'DeleteMenuRecipes'],
    currentUser: 'GetCurrentUser',
  },
} as const;
