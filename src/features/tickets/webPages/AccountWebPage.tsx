import { useRef, useState } from 'react';
import { Screen } from '@/components/layout/Screen';
import { useConfig } from '@/config/Config';
import { WebView } from '@/features/webView/WebView';
import type { PageHandle } from '@/platform/webView';

interface AccountWebPageProps {
  title: string;
  /** The settings' query text is appended to it. */
  address: string;
  onLeave: () => void;
}

/** One of the operator's account pages. The way back leads through the pages that were opened in it. */
export const AccountWebPage = ({ title, address, onLeave }: AccountWebPageProps) => {
  const { myAccountQueryParams = '' } = useConfig();
  const page = useRef<PageHandle>(null);
  const [pageState, setPageState] = useState<{ canGoBack: boolean }>();

  const goBack = () => {
    if (pageState?.canGoBack) {
      page.current?.goBack();
    } else if (pageState) {
      onLeave();
    }
  };
  return (
    <Screen title={title} onGoBack={goBack} hasOwnScroll>
      <WebView
        ref={page}
        url={`${address}${myAccountQueryParams}`}
        safeAreaInsets={false}
        onLoadProgress={setPageState}
        onNavigationStateChange={setPageState}
      />
    </Screen>
  );
};
