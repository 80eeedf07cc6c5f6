interface Dated {
  entryDateandTime: string;
}

/** Returns a sorted copy. Each date is parsed only once, which matters with ten years of daily entries. */
export function sortByTime<Entry extends Dated>(
  entries: readonly Entry[],
  first: 'newest' | 'oldest',
): Entry[] {
  const direction = first === 'oldest' ? 1 : -1;
  return entries
    .map((entry) => ({ entry, time: Date.parse(entry.entryDateandTime) }))
    .sort((a, b) => direction * (a.time - b.time) || 0)
    .map(({ entry }) => entry);
}
