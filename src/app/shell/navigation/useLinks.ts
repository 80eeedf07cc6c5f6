import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { deepLinking } from '@/app/session/deepLinking';
import { links } from '@/platform/links/links';
import { isLoginPage } from '@/ui/navigation/isLoginPage';
import { navigationService } from '@/ui/navigation/navigationService';
import { isOwnLink, readLinkedRoute } from './linkedRoutes';

/** The root itself opens the route: some of these names stand in deeper navigators too. */
function follow(url: string): void {
  const route = readLinkedRoute(url);
  const container = navigationService.getNavigationRef();
  const root = container?.getRootState?.();
  if (!route || !root?.routeNames.includes(route.name)) return;
  container?.dispatch({
    ...CommonActions.navigate(route.name, route.params, { pop: true }),
    target: root.key,
  });
}

/** A link is kept in any case, for the moment when a member is signed in. */
function receive(url: string): void {
  if (!isOwnLink(url)) return;
  deepLinking.url = url;
  if (!isLoginPage()) follow(url);
}

/** Answers once the link that started the app is known, so that the first screen can be the linked one. */
export function useLinks(): { isReady: boolean; launchLink?: string } {
  const [launch, setLaunch] = useState<{ isReady: boolean; launchLink?: string }>({
    isReady: false,
  });

  useEffect(() => {
    links
      .getLaunchLink()
      .catch(() => null)
      .then((url) => {
        const launchLink = url && isOwnLink(url) ? url : undefined;
        if (launchLink) deepLinking.url = launchLink;
        setLaunch({ isReady: true, launchLink });
      });
    return links.onLink(receive);
  }, []);

  return launch;
}
