interface Dated {
  entryDateandTime: string;
}

/** A sorted copy. Every date is read once, which counts with ten years of daily entries. */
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
