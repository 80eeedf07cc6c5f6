/**
 * Holds fixed test identifiers for payment methods, shipping and address suggestions, grouped by
 * area. The groups exist only in code: strings such as `undo-button` or `card-icon` don't name
 * theirs, so a new identifier has to differ from those of other groups too. `as const` keeps the
 * exact strings as types.
 */
export const accountTestIDs = {
  paymentMethod: {
    cardOwnerName: 'payment-method-card-owner-name',
    location: 'payment-method-location',
    phoneNumber: 'payment-method-phone-number',
    cardNumber: 'payment-method-card-number',
    cardExpDate: 'payment-method-card-expiration-date',
    name: 'payment-method-address-name',
    addressLine1: 'payment-method-address-line-1',
    addressLine2: 'payment-method-address-line-2',
    cardIcon: 'card-icon',
    defaultMethodText: 'default-payment-method-text',
    selectedDefaultMark: 'selected-default-method-mark',
    setAsDefaultButton: 'set-as-default-payment-method-button',
    deleteButton: 'delete-payment-method-button',
    undoButton: 'undo-button',
  },
  shipping: {
    closeIconWrapper: 'close-icon-wrapper',
  },
  addressSuggestion: {
    whatYouEnteredContainer: 'what-you-entered-container',
    useSelectedContainer: 'use-selected-container',
    useSelectedButton: 'use-selected-button',
    container: 'address-suggestion-container',
  },
} as const;
