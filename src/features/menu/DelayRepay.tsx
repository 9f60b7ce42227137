import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Screen } from '@/components/layout/Screen';
import { useConfig } from '@/config/Config';
import { WebView } from '@/features/webView/WebView';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { PageHandle, PageState } from '@/platform/webView';

/** The operator's Delay Repay site. Back goes through its pages first, then leaves the screen. */
export const DelayRepay = () => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const { delayRepayUrl, myAccountQueryParams } = useConfig();
  const page = useRef<PageHandle>(null);
  /** Undefined until the page has reported for the first time. */
  const [canPageGoBack, setCanPageGoBack] = useState<boolean>();

  const goBack = () => {
    const isReady = canPageGoBack !== undefined;
    if (isReady && !(canPageGoBack && page.current?.goBack())) {
      navigation.goBack();
    }
  };
  const follow = ({ canGoBack }: PageState) => setCanPageGoBack(canGoBack);

  return (
    <Screen title={formatMessage('menu.delayRepay.title')} onGoBack={goBack} hasOwnScroll>
      <WebView
        ref={page}
        url={`${delayRepayUrl}${myAccountQueryParams}`}
        safeAreaInsets={false}
        onLoadProgress={follow}
        onNavigationStateChange={follow}
      />
    </Screen>
  );
};
