/**
 * Holds the identifiers of the journey screens as a tree that `testIDs` spreads into itself.
 * `bodyComposition` occurs at two levels: `journey.bodyComposition` has a title and a chevron,
 * while the top-level one, reached as `testIDs.bodyComposition`, has the switches.
 * `journey.bodyMeasurements` has to stay nested, because `testIDs` sets a top-level
 * `bodyMeasurements` after its spreads and would replace one from here. Prefixes don't follow the
 * tree: the form under `history` uses `body-part-`, and its `addNewEntryButton` is the bare
 * `add-new-entry-button`. Search for the string itself before reusing one.
 */
export const journeyTestIDs = {
  journey: {
    myWhy: {
      title: 'journey-my-why-title',
      text: 'journey-my-why-text',
      whatInspiresYou: 'journey-my-why-what-inspires-you',
      editButton: 'journey-my-why-edit-button',
      addMyWhyButton: 'journey-my-why-add-button',
      editForm: {
        title: 'journey-my-why-edit-title',
        saveButton: 'journey-my-why-edit-save-button',
        closeButton: 'journey-my-why-edit-close-button',
        input: 'journey-my-why-edit-input',
        charactersCounter: 'journey-my-why-edit-characters-counter',
      },
    },
    myPlan: {
      title: 'journey-my-plan-title',
      startDateValue: 'journey-my-plan-start-date-value',
      startDateLabelText: 'journey-my-plan-start-date-label',
      planName: 'journey-my-plan-name',
      planDescription: 'journey-my-plan-description',
      chevronRight: 'journey-my-plan-right-chevron',
    },
    medication: {
      medicationModalTitle: 'medication-modal-title',
      weightLossModalTitle: 'weight-loss-modal-title',
      medicationModalButton: 'medication-modal-button',
      medicationModalCloseButton: 'medication-modal-close-button',
      weightLossModalCloseButton: 'weight-loss-modal-close-button',
      weightLossModalText: 'weight-loss-modal-text',
      weightLossModalLearnMoreLink: 'weight-loss-modal-learn-more-link',
      weightLossQuestion: 'weight-loss-question',
      weightLossText: 'weight-loss-text',
      medicationValueButton: 'medication-value-button',
      infoIcon: 'medication-info-icon',
    },
    bodyComposition: {
      title: 'body-composition-title',
      chevronRight: 'body-composition-chevron-right',
    },
    bodyMeasurements: {
      tile: {
        chevronRight: 'body-measurement-chevron-right',
        measureDescription: 'body-measurement-tile-description',
        measureButton: 'body-measurement-start-button',
        measureTile: 'body-measurement-tile',
        needHelpBtn: 'body-measurement-need-help',
      },
      history: {
        addNewEntryButton: 'add-new-entry-button',
        entry: {
          container: 'body-measurement-entry-container',
          date: 'body-measurement-entry-date',
          value: 'body-measurement-entry-value',
          chevron: 'body-measurement-entry-chevron',
        },
        addEditForm: {
          deleteButton: 'body-part-delete-button',
          saveButton: 'body-part-save-button',
          valueName: 'body-part-name',
          valueInput: 'body-part-input',
          valueUnit: 'body-part-unit',
        },
      },
    },
  },
  bodyComposition: {
    showBmiSwitch: 'show-bmi-switch',
    showBodyFatSwitch: 'show-body-fat-switch',
    showLeanBodyMassSwitch: 'show-lean-body-mass-switch',
  },
} as const;
