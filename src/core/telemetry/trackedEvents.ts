import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { DataLayer, TagManagementReport } from '@/platform/tagManagement/types';

/** For tests: the events that were sent to analytics since the test began. */
export function trackedEvents(): [name: string, data: DataLayer][] {
  return recordedSdkCalls('tagManagement')
    .filter(({ operation }) => operation === 'track')
    .map(({ values }) => values[0] as TagManagementReport)
    .filter((report) => report.type === 'event')
    .map(({ eventName, dataLayer }) => [eventName, dataLayer]);
}

export const trackedNames = () => trackedEvents().map(([name]) => name);

/** Returns the data of the events with this name; without a name, the data of all events. */
export const trackedData = (wanted?: string) =>
  trackedEvents()
    .filter(([name]) => wanted === undefined || name === wanted)
    .map(([, data]) => data);
