import { InteractionManager } from 'react-native';
import { installChunkLoader } from './chunkLoader';
import { installCoveredScreens } from './coveredScreens';
import { installFonts } from './fonts';
import { installPressKeys } from './pressKeys';

/** So that a browser neither reloads the page, nor zooms into it, nor covers, skips or leaves blank a part of it. */
function tamePage() {
  const { style } = document.documentElement;
  // A list pulled down at its top would reload the whole page, and a form scrolled to its top lose what was typed.
  style.overscrollBehaviorY = 'none';

  // An iPhone enlarges the page for each field with small letters, and leaves it so. Its members can still zoom by
  // hand; on Android this would forbid it.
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

  // A list leaves its further rows to an idle moment, and Chromium has none until two seconds after the last scroll.
  // With a deadline, here of a frame, they are drawn at the next free one.
  InteractionManager.setDeadline(16);
}

/** What a phone gives the app by itself, and a browser doesn't. `later` runs its work when a tap's first frames have passed. */
export function installBrowserPage(later: (work: () => void) => void): void {
  tamePage();
  installCoveredScreens(later);
  installFonts();
  installPressKeys();
  installChunkLoader();
}
