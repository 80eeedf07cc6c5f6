import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useCloseScreen } from '@/ui/overlays/useCloseScreen';
import { ENTRY_EXISTS, OUTCOME_WAIT_MS } from './entryFailure';
import type { StateQuery } from './TrackerDetailsData';

/** Why an entry stands in the form and not in the tracker. */
export type Refusal = 'alreadyHave' | 'serverError';

/**
 * Hands an entry over and keeps the form open until its outcome is known or has taken too long, which is a matter of
 * the worker's banner. `getError` asks for the last failure of this kind, which may be older than this entry.
 */
export function useSave(getError: StateQuery<Error | undefined>) {
  const store = useStore();
  const closeScreen = useCloseScreen();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isSaving, setIsSaving] = useState(false);
  const [refusal, setRefusal] = useState<Refusal>();

  useEffect(() => () => clearTimeout(timer.current), []);

  const lastError = () => getError(store.getState() as never);

  const close = () => {
    clearTimeout(timer.current);
    closeScreen();
  };

  const save = (handOver: () => void) => {
    const earlierError = lastError();
    setRefusal(undefined);
    setIsSaving(true);
    handOver();
    timer.current = setTimeout(() => {
      const error = lastError();
      if (!error || error === earlierError) {
        close();
        return;
      }
      setIsSaving(false);
      setRefusal(error.message === ENTRY_EXISTS ? 'alreadyHave' : 'serverError');
    }, OUTCOME_WAIT_MS);
  };

  return { save, isSaving, refusal, setRefusal, close };
}
