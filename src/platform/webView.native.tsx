import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { PageViewProps } from './webView';

export const PageView = ({
  ref,
  address,
  html,
  shouldLoad,
  onMessage,
  onNavigationStateChange,
  onLoadProgress,
  ...others
}: PageViewProps) => {
  const view = useRef<WebView>(null);

  useImperativeHandle(
    ref,
    () => ({
      goBack: () => {
        view.current?.goBack();
        return true;
      },
      load: (target, forgottenEntries = []) =>
        view.current?.injectJavaScript(`
          try {
            ${JSON.stringify(forgottenEntries)}.forEach((key) => localStorage.removeItem(key));
          } catch {
            // A page that has not loaded yet has no storage.
          }
          window.location = ${JSON.stringify(target)};
          true;
        `),
    }),
    [],
  );

  return (
    <WebView
      {...others}
      ref={view}
      source={html === undefined ? { uri: address } : { html, baseUrl: address }}
      originWhitelist={['*']}
      sharedCookiesEnabled
      domStorageEnabled
      onShouldStartLoadWithRequest={({ url, navigationType }) => shouldLoad(url, navigationType)}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url)}
      onNavigationStateChange={onNavigationStateChange}
      onLoadProgress={({ nativeEvent }) => onLoadProgress?.(nativeEvent)}
    />
  );
};
