/** Keyed by the English text on the button. */
const buttons: { readonly other: string; readonly [amount: string]: string } = {
  '8 oz': 'water-tracker-8oz-button',
  '16 oz': 'water-tracker-16oz-button',
  '24 oz': 'water-tracker-24oz-button',
  '250 mL': 'water-tracker-250ml-button',
  '500 mL': 'water-tracker-500ml-button',
  '750 mL': 'water-tracker-750ml-button',
  other: 'water-tracker-other-button',
};

/**
 * `waterGoal` and `waterTracker` become top-level names of `testIDs`, so no other group may use
 * them. `as const` makes the strings written here literal types, but `buttons` keeps its declared
 * type, in which any string is a valid key. An amount without an entry, such as '12 oz', therefore
 * compiles and gives undefined at run time; `other` is the one key that the type guarantees. A
 * lookup needs the exact text with its space and capitals: '250 mL' finds
 * `water-tracker-250ml-button`, '250ml' finds nothing. A new amount on a button needs an entry in
 * `buttons`, too.
 */
export const waterTestIDs = {
  waterGoal: {
    settings: {
      goalLink: 'water-settings-goal-link',
      closeButton: 'water-settings-close-button',
      title: 'water-tracker-settings-title',
      description: 'water-goal-description',
      editWaterGoalPopup: {
        closeButton: 'water-settings-popup-close-button',
        saveButton: 'water-settings-popup-save-button',
        title: 'water-tracker-settings-daily-goals-title',
        input: 'water-goal-input',
      },
    },
  },
  waterTracker: {
    remainingWater: 'water-tracker-remaining-water',
    percentOfGoal: 'water-tracker-percent-of-goal',
    editAmountButton: 'water-tracker-edit-amount-button',
    amountOfWater: 'water-tracker-amount-of-water',
    completeMessage: 'water-tracker-complete-message',
    measures: 'water-tracker-measures',
    viewAllEntriesLink: 'water-tracker-view-all-entries-link',
    settingsLink: 'water-tracker-settings-link',
    medicalDisclaimer: 'water-tracker-medical-disclaimer',
    chevronRightButton: 'water-tracker-right-chevron',
    chevronLeftButton: 'water-tracker-left-chevron',
    buttons,
    tile: {
      title: 'water-tracker-tile-title',
      description: 'water-tracker-tile-description',
      container: 'water-tracker-tile',
    },
    editWater: {
      closeButton: 'water-tracker-edit-total-water-close-button',
      amount: 'water-tracker-edit-total-water-amount',
      saveButton: 'water-tracker-edit-total-water-save-button',
      errorMessage: 'water-tracker-edit-total-water-error-message',
      input: 'water-tracker-edit-total-water-input',
      title: 'water-tracker-edit-total-water',
    },
  },
} as const;
