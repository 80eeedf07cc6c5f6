import type { OnBackPress } from './types';

type Handler = Parameters<OnBackPress>[0];

const handlers: { handler: Handler }[] = [];

/** In a browser, Escape stands for the back button. An open modal window has its own ear for it. */
function pressKey({ key }: KeyboardEvent) {
  if (key === 'Escape' && !document.querySelector('[aria-modal="true"]')) {
    handlers.at(-1)?.handler();
  }
}

export const onBackPress: OnBackPress = (handler) => {
  // While the event goes down, the window that this very press closes is still there.
  if (handlers.length === 0) document.addEventListener('keyup', pressKey, true);
  const entry = { handler };
  handlers.push(entry);
  return () => {
    handlers.splice(handlers.indexOf(entry), 1);
    if (handlers.length === 0) document.removeEventListener('keyup', pressKey, true);
  };
};
