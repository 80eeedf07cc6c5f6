import { navigationService } from '@/ui/navigation/navigationService';
import { isScreenOpen, removeScreen } from '@/ui/navigation/removeScreen';

/** By then the link has slid away; one that leads to a further screen uncovers the form only for an instant. */
const UNCOVERED_MS = 500;

/** Follows the form on screen: before its save is answered, a link may cover it, or the member leave it. */
export function watchForm() {
  const key = navigationService.getCurrentRoute()?.key;
  const isForm = (route: { key?: string }) => route.key === key;
  const isForemost = () => navigationService.getCurrentRoute()?.key === key;

  /** Settles once nothing covers the form any more; with false if the member has left it. */
  const comesForward = () =>
    new Promise<boolean>((resolve) => {
      let nextLook: ReturnType<typeof setTimeout>;
      const look = () => {
        if (!isForemost() && isScreenOpen(isForm)) return;
        stopLooking?.();
        resolve(isForemost());
      };
      const stopLooking = navigationService.getNavigationRef()?.addListener('state', () => {
        clearTimeout(nextLook);
        nextLook = setTimeout(look, UNCOVERED_MS);
      });
      look();
    });

  return { isForemost, comesForward, close: () => removeScreen(isForm) };
}
