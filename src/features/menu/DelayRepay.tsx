import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { NavigationHeader } from '@/components/headers/NavigationHeader';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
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
    if (canPageGoBack) {
      page.current?.goBack();
    } else if (canPageGoBack === false) {
      navigation.goBack();
    }
  };
  const follow = ({ canGoBack }: PageState) => setCanPageGoBack(canGoBack);

  return (
    <DefaultSafeAreaView edges={['top']}>
      <NavigationHeader title={formatMessage('menu.delayRepay.title')} onGoBackPressed={goBack} />
      <WebView
        ref={page}
        url={`${delayRepayUrl}${myAccountQueryParams}`}
        safeAreaInsets={false}
        onLoadProgress={follow}
        onNavigationStateChange={follow}
      />
    </DefaultSafeAreaView>
  );
};
