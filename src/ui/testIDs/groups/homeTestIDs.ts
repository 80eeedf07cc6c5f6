/**
 * Holds fixed test identifiers for the home area, grouped by the part of the screen they belong
 * to. The key and its string can differ, as with `setUpBlock` and `set-up-button`, so search for
 * both before changing either. Some strings begin with another one: `habits-empty-tile` is the
 * container, and its title and description add a suffix to it, so a lookup by partial match would
 * find all three. The mind, sleep and surrounding groups share one pattern, a tracker name
 * followed by `-tracker-description` or `-tracker-tile`. `as const` makes the entries read-only to
 * the compiler and keeps the exact strings as types.
 */
export const homeTestIDs = {
  topTabBarButtons: {
    todayTopTab: 'today-top-tab-title',
    journeyTopTab: 'my-journey-top-tab-title',
  },
  home: {
    reinstateAutoshipTile: 'reinstate-autoship-tile',
    renewAuralisButton: 'renew-auralis-button',
    reinstateLearnMore: 'reinstate-learn-more',
    reinstateTileHeader: 'reinstate-tile-header',
    reinstteTileBodyText: 'reinstate-tile-body-text',
  },
  habits: {
    dashboard: {
      title: 'habits-dashboard-title',
      addButton: 'habits-dashboard-add-button',
    },
    emptyTile: {
      title: 'habits-empty-tile-title',
      description: 'habits-empty-tile-description',
      container: 'habits-empty-tile',
    },
  },
  todayBlock: {
    myJourneyButton: 'my-journey-button',
    setUpDateButton: 'set-up-date-button',
    selectYourPlanButton: 'select-your-plan-button',
    syncWithHealthApps: 'sync-with-health-apps',
    tellUsMoreButton: 'tell-us-more-button',
    youAreCaughtUpHeader: 'you-are-caught-up-header',
    youAreCaughtUpText: 'you-are-caught-up-text',
    setUpBlock: 'set-up-button',
    placeFirstOrder: 'place-first-order-button',
    areYouTaking: 'are-you-taking-button',
    contactCoach: 'contact-coach-button',
    addYourHC: 'add-your-health-conditions-button',
    addYourDP: 'add-your-dietary-preferences-button',
    addYourBM: 'add-your-body-measurements-button',
    addYourBC: 'add-your-body-composition-button',
    setHeight: 'set-height-button',
    setWeight: 'set-weight-button',
  },
  mind: {
    description: 'mind-tracker-description',
    container: 'mind-tracker-tile',
  },
  sleep: {
    description: 'sleep-tracker-description',
    container: 'sleep-tracker-tile',
  },
  surrounding: {
    description: 'surrounding-tracker-description',
    container: 'surrounding-tracker-tile',
  },
  whatsNew: {
    gotItButton: 'whats-new-got-it-button',
    changesViewer: 'whats-new-changes-viewer',
    progressDots: 'whats-new-progress-dots',
  },
  newFeaturePopup: {
    closeButton: 'new-feature-popup-close-button',
    title: 'new-feature-popup-title',
    description: 'new-feature-popup-description',
    redirectButton: 'new-feature-popup-redirect-button',
  },
} as const;
