import { navigationService } from '@/ui/navigation/navigationService';
import { removeScreen } from '@/ui/navigation/removeScreen';

/** Follows the form on screen: before its save is answered, a link may cover it, or the member leave it. */
export function watchForm() {
  const key = navigationService.getCurrentRoute()?.key;
  return {
    isForemost: () => navigationService.getCurrentRoute()?.key === key,
    close: () => removeScreen((route) => route.key === key),
  };
}
