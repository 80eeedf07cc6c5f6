/**
 * On a computer with a mouse, scroll bars take room that a phone's don't: at their usual width they would cover the
 * figures beside a chart, which is as wide as the window.
 */
export function installScrollBars(): void {
  const style = document.createElement('style');
  style.textContent = '*{scrollbar-width:thin}';
  document.head.append(style);
}
