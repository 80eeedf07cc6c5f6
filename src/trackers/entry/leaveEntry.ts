import { removeScreen } from '@/ui/navigation/removeScreen';

/** Closes the form of this entry alone: the member may have closed it meanwhile, and opened another one. */
export function leaveEntry(screenName: string, id: number | string): void {
  removeScreen(({ name, params }) => {
    const shown = params as { entryDetails?: { id: number | string } } | undefined;
    return name === screenName && String(shown?.entryDetails?.id) === String(id);
  });
}
