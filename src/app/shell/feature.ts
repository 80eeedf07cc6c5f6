/*
 * Registers the three launch listeners, for start-up, release notes and feature announcements,
 * with the store; it adds no state of its own.
 */
import { listenForShowNewFeaturePopup } from '@/app/shell/launch/newFeatureSagas';
import { listenForShowWhatsNew } from '@/app/shell/launch/whatsNewSagas';
import { listenForInitialization } from '@/app/shell/startUp/initializationSaga';
import type { Feature } from '@/core/store/feature';

export const shellFeature: Feature = {
  slices: {},
  listeners: [listenForInitialization, listenForShowWhatsNew, listenForShowNewFeaturePopup],
};
