import { useSelector } from 'react-redux';
import type { Identifier } from '@/core/http/shapes';

/** The entry as the store has it by now: it may have been opened with a change on its way, which is refused later. */
export function useStoredEntry<State, Entry extends { id: Identifier }>(
  opened: Entry,
  getEntries: (state: State) => readonly Entry[] | undefined,
): Entry {
  const find = (state: State) => getEntries(state)?.find(({ id }) => id === opened.id);
  return useSelector(find) ?? opened;
}
