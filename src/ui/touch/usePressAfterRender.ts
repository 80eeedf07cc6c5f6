import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

/**
 * For the button that saves a form. A busy phone delivers the last key or choice together with the press on the button:
 * the handler waits until the form has re-rendered with that change.
 */
export function usePressAfterRender(onPress: () => void): () => void {
  const press = useLatestHandler(onPress);
  return () => queueMicrotask(press);
}
