/** Keeps a phone's browser from reloading the app and from zooming into it. */
export function installSteadyPage(): void {
  const { style } = document.documentElement;
  // A list pulled down at its top would reload the whole page, and a form scrolled to its top lose what was typed.
  style.overscrollBehaviorY = 'none';

  // An iPhone enlarges the page for each field with small letters, and leaves it so. Its members can still zoom by
  // hand; on Android this would forbid it.
  const isIphone = 'webkitTouchCallout' in style;
  const viewport = document.querySelector<HTMLMetaElement>('meta[name="viewport"]');
  if (isIphone && viewport) viewport.content += ', maximum-scale=1';
}
