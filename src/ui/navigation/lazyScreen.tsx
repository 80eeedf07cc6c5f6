import { useNavigation, useRoute } from '@react-navigation/native';
import { type FunctionComponent, startTransition, useEffect, useState } from 'react';
import { isConnected } from '@/platform/network/network';
import { ErrorBoundary } from '@/ui/failure/ErrorBoundary';
import { FailurePage } from '@/ui/failure/FailurePage';
import { LoadingIndicator } from '@/ui/loading/LoadingIndicator';
import { LoadingScreen } from '@/ui/loading/LoadingScreen';
import { colors } from '@/ui/theme/colors';
import { afterPaint, FRAMES_UNTIL_TRANSITION } from '@/ui/touch/afterPaint';
import { useCloseScreen } from './useCloseScreen';

/** Most chunks load faster than this, and an indicator would only flash. */
const INDICATOR_DELAY_MS = 300;
const RETRY_MS = 1000;
/** Attempts without a connection don't count. */
const TRIES = 3;

interface Code {
  Screen?: FunctionComponent<object>;
  load: () => Promise<void>;
}

interface LazyScreen extends FunctionComponent<object> {
  /** Loads the code of a screen that is about to open. If that fails, the screen itself retries. */
  preload: () => void;
}

/**
 * Loads a screen's code, which a browser fetches as a chunk. If that keeps failing in spite of a connection, throws the
 * error to the error boundary.
 */
function useScreen(code: Code) {
  const [Screen, setScreen] = useState(() => code.Screen);
  const [isSlow, setIsSlow] = useState(false);
  const [isOffline, setIsOffline] = useState(false);
  const [failure, setFailure] = useState<unknown>();

  useEffect(() => {
    if (Screen) return;
    let isWanted = true;
    const indicator = setTimeout(() => setIsSlow(true), INDICATOR_DELAY_MS);

    async function load(triesLeft: number) {
      if (!isWanted) return;
      try {
        await code.load();
        setScreen(() => code.Screen);
      } catch (error) {
        const isOnline = await isConnected();
        setIsOffline(!isOnline);
        if (isOnline && triesLeft === 1) setFailure(error);
        else setTimeout(() => load(isOnline ? triesLeft - 1 : TRIES), RETRY_MS);
      }
    }
    load(TRIES);

    return () => {
      isWanted = false;
      clearTimeout(indicator);
    };
  }, [code, Screen]);

  if (failure) throw failure;
  return { Screen, isSlow, isOffline };
}

interface OnceLoadedProps {
  code: Code;
  props: object;
  hasCard: boolean;
  onBack?: () => void;
}

function OnceLoaded({ code, props, hasCard, onBack }: OnceLoadedProps) {
  const { Screen, isSlow, isOffline } = useScreen(code);
  if (Screen) return <Screen {...props} />;
  if (isOffline) return <FailurePage reason="offline" onBack={onBack} />;
  if (!isSlow) return null;
  // A sheet leaves the page beneath it visible. There, the indicator's usual grey would be hard to see.
  return hasCard ? <LoadingScreen /> : <LoadingIndicator.Grow color={colors.blueDenim} />;
}

/**
 * True once this many frames have passed: rendering the content earlier would hold them up. Its code is preloaded
 * meanwhile.
 */
function useTurnAfter(frames: number, preload: () => void): boolean {
  const [hasItsTurn, setHasItsTurn] = useState(frames === 0);
  useEffect(() => {
    if (hasItsTurn) return;
    afterPaint(preload, 1);
    return afterPaint(() => startTransition(() => setHasItsTurn(true)), frames);
  }, [hasItsTurn, frames, preload]);
  return hasItsTurn;
}

/** Undefined for the first screen of a stack. */
function useWayBack(): (() => void) | undefined {
  const close = useCloseScreen();
  const { key } = useRoute();
  return useNavigation().getState()?.routes[0]?.key === key ? undefined : close;
}

/**
 * Creates a screen whose code is loaded on demand, and whose errors stay inside its own error boundary. React's `lazy`
 * would leave the screen empty for at least 300 ms. `route` checks the types of the screen's parameters.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, FunctionComponent<never>>>,
  name: Name,
  /** True if the screen has a card of its own, which can show before its content does. */
  hasCard = false,
): LazyScreen {
  const code: Code = {
    async load() {
      code.Screen = (await load())[name] as FunctionComponent<object>;
    },
  };

  // biome-ignore lint/correctness/noComponentHookFactories: navigators create each lazy screen once, when their module loads
  function LazyScreen(props: object) {
    const onBack = useWayBack();
    // The first card of a stack isn't animated. There, the visible effect of the tap is the highlighted tab.
    const frames = onBack ? FRAMES_UNTIL_TRANSITION : 1;
    const hasItsTurn = useTurnAfter(hasCard ? frames : 0, LazyScreen.preload);
    return (
      <ErrorBoundary onBack={onBack}>
        {hasItsTurn && <OnceLoaded {...{ code, props, hasCard, onBack }} />}
      </ErrorBoundary>
    );
  }
  LazyScreen.preload = () => {
    code.load().catch(() => undefined);
  };
  return LazyScreen;
}
