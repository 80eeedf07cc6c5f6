import { navigationService } from './navigationService';
import { structuredScreens } from './structuredScreens';

const { root, login } = structuredScreens.auth;

/** False while there is no navigation yet. */
export function isLoginPage(): boolean {
  const route = navigationService.getCurrentRoute()?.name;
  return route === root || route === login;
}
