import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { memberRoutes } from './rootRoutes';

const MAIN = structuredScreens.main.root;
const guarded: string[] = [MAIN, ...memberRoutes.map(({ name }) => name)];
const popups: string[] = [structuredScreens.whatsNew, structuredScreens.newFeaturePopup];

/**
 * Keeps the release notes and announcements on top until the member closes them. Otherwise they would be lost when a
 * screen opens inside "Main", which removes the root screens above it. A deep link to an order does so just after
 * start-up, and the release notes open only once.
 */
function withPopupsOf<State extends NavigationState>(before: State, after: State): State {
  const isGone = ({ key }: { key: string }) => !after.routes.some((route) => route.key === key);
  const lost = before.routes.filter((route) => popups.includes(route.name) && isGone(route));
  if (lost.length === 0) return after;
  const routes = [...after.routes, ...lost];
  return { ...after, routes, index: routes.length - 1 };
}

/**
 * Ignores requests to open a member's screen while "Main" isn't open, whoever sends them: a deep link, a saga that ends
 * late, a screen that is already gone. "Main" itself is opened by a reset, once the member is signed in.
 */
export function rootRouter<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const { name = '' }: { name?: string } = action.payload ?? {};
      const isRefused = guarded.includes(name) && !state.routes.some((open) => open.name === MAIN);
      if (isRefused) return state;
      const next = original.getStateForAction(state, action, options);
      if (next?.stale !== false || action.type !== 'NAVIGATE') return next;
      return withPopupsOf(state, next);
    },
    getStateForRouteFocus: (state, key) =>
      withPopupsOf(state, original.getStateForRouteFocus(state, key)),
  };
}
