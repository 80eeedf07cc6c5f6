/** Names of queries, and which of them are refetched together. */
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
