import type { Feature } from '@/core/store/feature';
import { listenForMealNotificationsSaga } from '@/profile/notifications/sagas';

export const profileFeature: Feature = { slices: {}, listeners: [listenForMealNotificationsSaga] };
