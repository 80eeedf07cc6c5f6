import type { Identifier } from '@/core/http/shapes';
import { removeScreen } from '@/ui/navigation/removeScreen';

/** Closes the form of this entry alone: the member may have closed it meanwhile, and opened another one. */
export function leaveEntry(screenName: string, id: Identifier): void {
  removeScreen(({ name, params }) => {
    const shown = params as { entryDetails?: { id: Identifier } } | undefined;
    return name === screenName && String(shown?.entryDetails?.id) === String(id);
  });
}
