import type { TrackerWord } from '@/ui/testIDs/healthyHabitsLog';
import type { TrackerDetailsData } from './TrackerDetailsData';

/** The tracker's name in test identifiers. */
export function trackerWord({ kind }: Pick<TrackerDetailsData, 'kind'>): TrackerWord {
  return kind.toLowerCase() as Lowercase<typeof kind>;
}
