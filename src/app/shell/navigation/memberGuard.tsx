import type { PropsWithChildren } from 'react';
import { useSelector } from 'react-redux';
import { getCurrentUser } from '@/app/member/profile/selectors';

/** After a sign-out, phones still render a screen for a moment while it slides away. */
function MemberOnly({ children }: PropsWithChildren) {
  return useSelector(getCurrentUser) === undefined ? null : children;
}

/** Navigators call a layout as a plain function, which can't have hooks of its own. */
export function drawnForMemberOnly({ children }: PropsWithChildren) {
  return <MemberOnly>{children}</MemberOnly>;
}
