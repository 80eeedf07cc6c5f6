/**
 * Holds identifiers of search and favorites elements under one key, `verdalo`, with strings that
 * start with `vdo-`.
 */
export const recipeTestIDs = {
  verdalo: {
    searchIcon: 'vdo-search-icon',
    favoritesIcon: 'vdo-favorites-icon',
    needCondiments: 'vdo-need-condiments',
    searchClearButton: 'vdo-search-clear-button',
    searchInput: 'vdo-search-input',
    whatIsVdo: 'vdo-what-is',
  },
} as const;
