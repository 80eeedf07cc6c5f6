import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { deepLinking } from '@/app/session/deepLinking';
import { links } from '@/platform/links/links';
import { navigationService } from '@/ui/navigation/navigationService';
import { isOwnLink, readLinkedRoute } from './linkedRoutes';

/** Opens the route in the root stack: nested navigators have screens with some of the same names. */
function follow(url: string): void {
  const route = readLinkedRoute(url);
  const container = navigationService.getNavigationRef();
  const root = container?.getRootState?.();
  if (!route || !root?.routeNames.includes(route.name)) return;
  // If the meal tracker is already in front, a deep link to it could open a second one on top.
  if (!route.params && container?.getCurrentRoute()?.name === route.name) return;
  container?.dispatch({
    ...CommonActions.navigate(route.name, route.params, { pop: true }),
    target: root.key,
  });
}

/**
 * Follows the deep link, and stores it too: the root stack ignores it until a member is signed in. After that,
 * `deepLinking.openUrl` opens the stored link.
 */
function receive(url: string): void {
  if (!isOwnLink(url)) return;
  deepLinking.url = url;
  follow(url);
}

/** True once the deep link that started the app, if any, has been read. It is opened once a member is signed in. */
export function useLinks(): boolean {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    links
      .getLaunchLink()
      .catch(() => null)
      .then((url) => {
        if (url) receive(url);
        setIsReady(true);
      });
    return links.onLink(receive);
  }, []);

  return isReady;
}
