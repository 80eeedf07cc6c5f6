import { useEffect } from 'react';
import { announcements } from '@/platform/announcements/announcements';
import { AlertIcon, AlertText, AlertWrapper } from './dialogParts';

/** Says, also to a screen reader, why a save was held back. */
export function WarningLine({ children }: { children: string }) {
  useEffect(() => announcements.announceAlert(children), [children]);
  return (
    <AlertWrapper role="alert">
      <AlertIcon />
      <AlertText>{children}</AlertText>
    </AlertWrapper>
  );
}
