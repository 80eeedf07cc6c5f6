import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';

/**
 * For the button that saves a form: a busy phone hands over the last key or choice and the press after it at once. The
 * handler then waits for the form to be drawn with it.
 */
export function usePressAfterRender(onPress: () => void): () => void {
  const press = useLatestHandler(onPress);
  return () => queueMicrotask(press);
}
