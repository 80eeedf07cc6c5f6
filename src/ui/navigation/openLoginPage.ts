import { isLoginPage } from './isLoginPage';
import { navigationService } from './navigationService';
import { structuredScreens } from './structuredScreens';

/** A sign-out during start-up leads here twice; the second time must not slide a new screen over the first. */
export function openLoginPage(): void {
  if (!isLoginPage()) navigationService.reset(structuredScreens.auth.root);
}
