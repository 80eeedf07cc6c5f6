import type { OnBackPress } from './types';

type Handler = Parameters<OnBackPress>[0];

const handlers: { handler: Handler }[] = [];

/** In a browser, Escape stands for the back button. An open modal window has its own listener for it. */
function pressKey({ key }: KeyboardEvent) {
  if (key === 'Escape' && !document.querySelector('[aria-modal="true"]')) {
    handlers.at(-1)?.handler();
  }
}

export const onBackPress: OnBackPress = (handler) => {
  // In the capture phase, a modal window that this key press closes is still in the DOM, so `pressKey` ignores the key.
  if (handlers.length === 0) document.addEventListener('keyup', pressKey, true);
  const entry = { handler };
  handlers.push(entry);
  return () => {
    handlers.splice(handlers.indexOf(entry), 1);
    if (handlers.length === 0) document.removeEventListener('keyup', pressKey, true);
  };
};
