import type { Feature } from '@/core/store/feature';
import { type JournalTrackerSlice, journalTrackerReducer } from './reducer';
import { listenForAddNewJournalTracker } from './sagas';

export const journalFeature: Feature<JournalTrackerSlice> = {
  slices: { journalTracker: journalTrackerReducer },
  listeners: [listenForAddNewJournalTracker],
};
