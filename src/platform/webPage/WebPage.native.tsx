import { type ReactElement, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './types';

/** Android's web view leaves a PDF blank. */
export function canShow(url: string): boolean {
  return Platform.OS === 'ios' || !/\.pdf$/i.test(url.replace(/[?#].*$/, ''));
}

/** Covers the web view, which stays mounted and would otherwise keep half of the space. */
function inFront(content: ReactElement) {
  return <View style={StyleSheet.absoluteFill}>{content}</View>;
}

/** The normal deceleration on iOS. With the SDK's default, a page stops scrolling as soon as the finger leaves it. */
const SPEED_KEPT_PER_MS = 0.998;

/**
 * Limits the remounts below. A page that crashes each time would otherwise reload for as long as the member looks at
 * it.
 */
const MOST_OPENINGS = 3;

export function WebPage({ url, scripts, loading, renderFailure }: WebPageProps) {
  const page = useRef<WebView>(null);
  const [opening, setOpening] = useState(1);
  /**
   * Remounts the web view. When memory is short, a phone may kill the page but not the app, which would leave a white
   * screen.
   */
  const openAgain = () => setOpening(opening + 1);
  const runScripts = () => {
    for (const script of scripts) page.current?.injectJavaScript(`${script}; true;`);
  };
  if (opening > MOST_OPENINGS) return inFront(renderFailure(() => setOpening(1)));
  return (
    <WebView
      key={opening}
      ref={page}
      source={{ uri: url }}
      startInLoadingState
      renderLoading={() => inFront(loading)}
      renderError={() => inFront(renderFailure(() => page.current?.reload()))}
      allowsLinkPreview={false}
      decelerationRate={SPEED_KEPT_PER_MS}
      onLoadEnd={runScripts}
      onContentProcessDidTerminate={openAgain}
      onRenderProcessGone={openAgain}
    />
  );
}
