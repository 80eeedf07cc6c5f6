import { useSelector } from 'react-redux';
import type { Identifier } from '@/core/http/shapes';

/**
 * Returns the opened entry as it is in the store now: it may have been opened with an optimistic update that the back
 * end refuses later. Returns undefined for a new entry.
 */
export function useStoredEntry<
  State,
  Entry extends { id: Identifier },
  Opened extends Entry | undefined,
>(opened: Opened, getEntries: (state: State) => readonly Entry[] | undefined): Entry | Opened {
  const find = (state: State) => getEntries(state)?.find(({ id }) => id === opened?.id);
  return useSelector(find) ?? opened;
}
