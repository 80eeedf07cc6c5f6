/**
 * Builds identifiers by putting a tracker's word into fixed patterns, so that components shared by
 * several trackers still get strings of their own. The union limits the words to the five
 * trackers, and the word goes into the strings unchanged: renaming one changes the identifiers
 * that automation looks for. `testIDs` carries the function itself, so callers pass the word first
 * and then pick a member.
 */
export type TrackerWord = 'weight' | 'water' | 'motion' | 'meal' | 'journal';

/** The identifiers that the entry forms, logs, tiles and daily notes of all trackers have in common. */
export function healthyHabitsLog(tracker: TrackerWord) {
  // Some patterns contain the word twice: 'meal' gives `meal-entry-meal-value`. In
  // `weightDifference`, "weight" is fixed text, so 'water' gives `water-entry-weight-difference`.
  // A new object is made on each call; compare the strings, not the objects.
  return {
    saveButton: `${tracker}-new-entry-save`,
    deleteButton: `${tracker}-entry-delete`,
    dateLabel: `${tracker}-entry-date-label`,
    date: `${tracker}-entry-date-value`,
    time: `${tracker}-entry-time-value`,
    valueLabel: `${tracker}-entry-${tracker}-label`,
    value: `${tracker}-entry-${tracker}-value`,
    goalInfo: `${tracker}-entry-${tracker}-goalInfo`,
    checkIcon: `${tracker}-entry-check-icon`,
    weightDifference: `${tracker}-entry-weight-difference`,
    addEntryButton: `add-new-${tracker}-entry`,
    chevronRightButton: `${tracker}-log-chevron`,
    cardTouchable: `${tracker}-log-card-touchable`,
    record: `${tracker}-log-record`,
    inputWarning: `${tracker}-warning-input-text`,
    alreadyExistWarning: `${tracker}-warning-already-exist`,
    note: `${tracker}-entry-${tracker}-note`,
    noteLabel: `${tracker}-entry-note-label`,
    charactersCounter: `${tracker}-entry-note-characters-counter`,
    addTodayNoteButton: `${tracker}-add-today-note-button`,
    editTodayNoteButton: `${tracker}-edit-today-note-button`,
    todayNoteText: `${tracker}-today-note-text`,
    todayNoteTitle: `${tracker}-today-note-title`,
    unitOfMeasure: `${tracker}-tracker-unit-of-measure`,
    todayNotePopup: {
      title: `${tracker}-today-note-popup-title`,
      saveButton: `${tracker}-today-note-popup-save-button`,
      closeButton: `${tracker}-today-note-popup-close-button`,
      input: `${tracker}-today-note-popup-input`,
      charactersCounter: `${tracker}-today-note-popup-characters-counter`,
    },
  };
}
