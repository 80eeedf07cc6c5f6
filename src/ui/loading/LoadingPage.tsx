import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useLatestHandler } from '@/platform/latestHandler/useLatestHandler';
import { hasNativeDriver } from '@/platform/nativeDriver/nativeDriver';
import { LoadingIndicator } from './LoadingIndicator';

interface LoadingPageProps {
  loading: boolean;
  /** Keeps the content out of the tree while it loads. */
  mountAfterLoading?: boolean;
  /** Gets the animated value that runs from 0 to 1 when loading ends, for content that fades itself in. */
  getChildrenAnimation?: (revealed: Animated.Value) => void;
  children?: ReactNode;
}

/** Shows a spinner behind or instead of its content until that has loaded for the first time. */
export function LoadingPage({
  loading,
  mountAfterLoading = false,
  getChildrenAnimation,
  children,
}: LoadingPageProps) {
  const [spinner] = useState(() => new Animated.Value(1));
  const [content] = useState(() => new Animated.Value(0));
  const [hasSpinner, setHasSpinner] = useState(loading);

  const handOver = useLatestHandler(() => getChildrenAnimation?.(content));
  useEffect(() => handOver(), []);

  useEffect(() => {
    if (loading) return;
    Animated.parallel([
      Animated.timing(spinner, { toValue: 0, duration: 100, useNativeDriver: hasNativeDriver }),
      Animated.timing(content, { toValue: 1, duration: 200, useNativeDriver: hasNativeDriver }),
    ]).start(() => setHasSpinner(false));
  }, [loading, spinner, content]);

  return (
    <>
      {hasSpinner && (
        <Animated.View style={[StyleSheet.absoluteFill, { opacity: spinner }]}>
          <LoadingIndicator.Static style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
      {!(loading && mountAfterLoading) && children}
    </>
  );
}
