import { InteractionManager } from 'react-native';
import { installChunkLoader } from './chunkLoader';
import { installCoveredScreens } from './coveredScreens';
import { installFonts } from './fonts';
import { installPressKeys } from './pressKeys';

/** Keeps a browser from reloading the page, zooming into it, and covering, skipping or leaving blank a part of it. */
function tamePage() {
  const { style } = document.documentElement;
  // Otherwise, pulling down at the top of a list or a form reloads the page, and what was typed in the form is lost.
  style.overscrollBehaviorY = 'none';

  // An iPhone zooms into the page when a field with small text gets the focus, and doesn't zoom out again. Members can
  // still zoom by hand there; on Android, `maximum-scale` would prevent that.
  const isIphone = 'webkitTouchCallout' in style;
  const viewport = document.querySelector<HTMLMetaElement>('meta[name="viewport"]');
  if (isIphone && viewport) viewport.content += ', maximum-scale=1';

  const rules = document.createElement('style');
  rules.textContent = [
    // On a computer with a mouse, scroll bars take room that a phone's don't: at their usual width they would cover the
    // figures beside a chart, which is as wide as the window.
    '*{scrollbar-width:thin}',
    // A quick swipe turns a carousel by one page, but runs on through the rows of a wheel.
    '*{scroll-snap-stop:always}[role="slider"] *{scroll-snap-stop:normal}',
  ].join('');
  document.head.append(rules);

  // A list renders its further rows in an idle callback, which Chromium holds back until two seconds after the last
  // scroll. With a deadline, here of one frame, react-native-web uses a timer instead.
  InteractionManager.setDeadline(16);
}

/** Adds what phones provide by themselves and browsers don't. `later` runs its work after the first frames of a tap. */
export function installBrowserPage(later: (work: () => void) => void): void {
  tamePage();
  installCoveredScreens(later);
  installFonts();
  installPressKeys();
  installChunkLoader();
}
