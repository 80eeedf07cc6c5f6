import { navigationService } from '@/ui/navigation/navigationService';
import { isScreenOpen, removeScreen } from '@/ui/navigation/removeScreen';

/**
 * After this time the screen that a deep link had opened has slid away. If another screen takes its place, the form is
 * on top only for a moment, which doesn't count.
 */
const UNCOVERED_MS = 500;

/** Tracks the form that is on screen now. During its save, a deep link may cover it, or the member may leave it. */
export function watchForm() {
  const key = navigationService.getCurrentRoute()?.key;
  const isForm = (route: { key?: string }) => route.key === key;
  const isForemost = () => navigationService.getCurrentRoute()?.key === key;

  /** Resolves with true once nothing covers the form any more, or with false if the member has left it. */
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
