/*
 * Turns calls of `show` from outside React into one banner state, announces it, and hands it to
 * the form that displays it until that form reports `onGone`.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { Message } from '@/core/overlays/Message';
import { announcements } from '@/platform/announcements/announcements';
import type { Banner } from './bannerParts';
import { PassingBanner } from './PassingBanner';
import { WaitingBanner } from './WaitingBanner';

/** The app's one banner. A new message takes the place of the one that shows. */
export function MessageBanner() {
  const [banner, setBanner] = useState<Banner>();

  useLayoutEffect(() => {
    Message.myComponentInstance = {
      // Makes a new object for each call, so a repeated text is announced again and gets its full
      // time.
      show: (text, animated, position, type) => setBanner({ text, type, animated, position }),
    };
  }, []);

  useEffect(() => {
    if (banner) announcements.announceAlert(banner.text);
  }, [banner]);

  if (banner === undefined) return null;
  // Either form may report late: if B has replaced A, the `onGone` made for A finds B as the
  // latest banner and leaves it in place.
  const Form = banner.animated ? PassingBanner : WaitingBanner;
  return (
    <Form
      banner={banner}
      onGone={() => setBanner((latest) => (latest === banner ? undefined : latest))}
    />
  );
}
