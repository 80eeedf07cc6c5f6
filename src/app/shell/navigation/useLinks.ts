import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { deepLinking } from '@/app/session/deepLinking';
import { links } from '@/platform/links/links';
import { navigationService } from '@/ui/navigation/navigationService';
import { isOwnLink, readLinkedRoute } from './linkedRoutes';

/** The root itself opens the route: some of these names stand in deeper navigators too. */
function follow(url: string): void {
  const route = readLinkedRoute(url);
  const container = navigationService.getNavigationRef();
  const root = container?.getRootState?.();
  if (!route || !root?.routeNames.includes(route.name)) return;
  // The tracker that the member has opened herself would come a second time, over the first.
  if (!route.params && container?.getCurrentRoute()?.name === route.name) return;
  container?.dispatch({
    ...CommonActions.navigate(route.name, route.params, { pop: true }),
    target: root.key,
  });
}

/** A link is kept in any case: the root opens it only for a member, so it may have to wait for one. */
function receive(url: string): void {
  if (!isOwnLink(url)) return;
  deepLinking.url = url;
  follow(url);
}

/** Answers whether the link that started the app is known; the start-up will open it. */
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
