import { useSelector } from 'react-redux';
import type { Identifier } from '@/core/http/shapes';

/**
 * The entry as the store has it by now: it may have been opened with a change on its way, which is refused later.
 * Nothing for a new one.
 */
export function useStoredEntry<
  State,
  Entry extends { id: Identifier },
  Opened extends Entry | undefined,
>(opened: Opened, getEntries: (state: State) => readonly Entry[] | undefined): Entry | Opened {
  const find = (state: State) => getEntries(state)?.find(({ id }) => id === opened?.id);
  return useSelector(find) ?? opened;
}
