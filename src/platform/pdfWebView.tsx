import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

const RELOAD_DELAY = 500;
let reload: ReturnType<typeof setTimeout> | undefined;

/**
 * Shows a document through a web page, which sometimes loads empty: it then has no title and is
 * loaded again.
 */
export const PdfWebView = ({ url, onFailed }: { url: string; onFailed: () => void }) => {
  const page = useRef<WebView>(null);

  const checkTitle = ({ title }: { title: string }) => {
    if (title) return;
    clearTimeout(reload);
    reload = setTimeout(() => page.current?.reload(), RELOAD_DELAY);
  };

  return (
    <WebView
      ref={page}
      source={{ uri: url }}
      originWhitelist={['*']}
      startInLoadingState
      bounces
      onNavigationStateChange={checkTitle}
      onError={onFailed}
      onHttpError={onFailed}
      style={styles.view}
    />
  );
};

const styles = StyleSheet.create({ view: { backgroundColor: 'transparent' } });
