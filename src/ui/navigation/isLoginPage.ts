import { navigationService } from './navigationService';
import { structuredScreens } from './structuredScreens';

const { root, login } = structuredScreens.auth;

/** Also false before the navigation container has mounted. */
export function isLoginPage(): boolean {
  const route = navigationService.getCurrentRoute()?.name;
  return route === root || route === login;
}
