/**
 * Names the elements of the journal, of notes in entry logs and of date and time fields for UI
 * automation. `testIDs` spreads this object, so `journaling`, `notes` and `dateTime` become
 * top-level names there; a later group with the same name would replace the whole branch instead
 * of merging with it. Deeper names may repeat, as `addNewEntryButton` does with two different
 * strings. The date and time strings have no journal prefix, so they don't tell which form they
 * belong to.
 */
export const journalTestIDs = {
  journaling: {
    journalBlock: {
      title: 'journal-block-title',
      description: 'journal-block-description',
      allEntriesLink: 'journal-block-all-entries-link',
      addNewEntryButton: 'journal-block-add-new-entry-button',
    },
    journalHistory: {
      addNewEntryButton: 'journal-history-add-new-entry-button',
      entry: {
        container: 'journal-entry-container',
        date: 'journal-entry-date',
        description: 'journal-entry-description',
        chevron: 'journal-entry-chevron',
      },
    },
    filters: {
      header: 'journal-filters-header',
      clearButton: 'journal-filters-clear-button',
      viewResultsButton: 'journal-filters-view-results-button',
    },
    sorting: {
      header: 'journal-sorting-header',
      newestToOldestButton: 'journal-sorting-newest-to-oldest-button',
      oldestToNewestButton: 'journal-sorting-oldest-to-newest-button',
      checkbox: 'journal-sorting-checkbox',
    },
    habitTagIcons: {
      eating: 'eating-icon',
      hydration: 'hydration-icon',
      motion: 'motion-icon',
      sleep: 'sleep-icon',
      surroundings: 'surroundings-icon',
      mind: 'mind-icon',
    },
  },
  notes: {
    entryLogNote: {
      noteLabel: 'entry-log-note-label',
      noteInput: 'entry-log-note-input',
      charactersCounter: 'entry-log-note-characters-counter',
    },
  },
  dateTime: {
    date: {
      label: 'date-label',
      value: 'date-value',
    },
    time: {
      label: 'time-label',
      value: 'time-value',
    },
  },
} as const;
