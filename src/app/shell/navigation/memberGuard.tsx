import type { NavigationAction, NavigationState, Router } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { useSelector } from 'react-redux';
import { getCurrentUser } from '@/app/member/profile/selectors';
import { structuredScreens } from '@/ui/navigation/structuredScreens';
import { memberRoutes } from './rootRoutes';

const MAIN = structuredScreens.main.root;
const guarded: string[] = [MAIN, ...memberRoutes.map(({ name }) => name)];

/** A phone still draws a screen for a moment while it slides away after the sign-out. */
function MemberOnly({ children }: PropsWithChildren) {
  return useSelector(getCurrentUser) === undefined ? null : children;
}

export function drawnForMemberOnly({ children }: PropsWithChildren) {
  return <MemberOnly>{children}</MemberOnly>;
}

/**
 * Only the reset at a sign-in brings "Main". Without it no member's screen opens, whoever asks:
 * a link, a worker that ends late, a screen that is already gone.
 */
export function openedOverMainOnly<State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const { name = '' }: { name?: string } = action.payload ?? {};
      const isRefused = guarded.includes(name) && !state.routes.some((open) => open.name === MAIN);
      return isRefused ? state : original.getStateForAction(state, action, options);
    },
  };
}
