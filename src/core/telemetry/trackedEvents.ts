import { recordedSdkCalls } from '@/platform/sdkCallRecorder/sdkCallRecorder';
import type { DataLayer, TagManagementReport } from '@/platform/tagManagement/types';

/** For tests: the events that analytics has been told of since the test began. */
export function trackedEvents(): [name: string, data: DataLayer][] {
  return recordedSdkCalls('tagManagement')
    .filter(({ operation }) => operation === 'track')
    .map(({ values }) => values[0] as TagManagementReport)
    .filter((report) => report.type === 'event')
    .map(({ eventName, dataLayer }) => [eventName, dataLayer]);
}

export const trackedNames = () => trackedEvents().map(([name]) => name);

/** What the events of this name carried; without a name, what all of them did. */
export const trackedData = (wanted?: string) =>
  trackedEvents()
    .filter(([name]) => wanted === undefined || name === wanted)
    .map(([, data]) => data);
