import { useRef } from 'react';
import { Platform } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './types';

/** Android's web view leaves a PDF blank. */
export function canShow(url: string): boolean {
  return Platform.OS === 'ios' || !/\.pdf$/i.test(url.replace(/[?#].*$/, ''));
}

export function WebPage({ url, scripts, loading }: WebPageProps) {
  const page = useRef<WebView>(null);
  const runScripts = () => {
    for (const script of scripts) page.current?.injectJavaScript(`${script}; true;`);
  };
  return (
    <WebView
      ref={page}
      source={{ uri: url }}
      startInLoadingState
      renderLoading={() => loading}
      allowsLinkPreview={false}
      onLoadEnd={runScripts}
    />
  );
}
