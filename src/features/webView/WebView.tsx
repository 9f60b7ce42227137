/*
 * Wraps the platform's page view and keeps the page in step with the app's session. One effect
 * loads the address whenever the sign-in or the address changes, and another rewrites the cookies
 * on focus and loads again if they were rewritten. Messages from the page pass an address check
 * and go to the message handler, which can report back through callbacks. Two refs are shared
 * between these paths: the handle of the page, and a mark that the page itself caused the latest
 * change of the sign-in.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type Ref, useCallback, useEffect, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { DefaultSafeAreaView } from '@/components/layout/DefaultSafeAreaView';
import { ScreenError } from '@/components/status/ScreenError';
import { useConfig } from '@/config/Config';
import { useAdditionAlert } from '@/features/order/useAdditionAlert';
import { positionService } from '@/platform/position';
import { isAndroid } from '@/platform/system';
import { type PageHandle, PageView, type PageViewProps } from '@/platform/webView';
import { makeUrlFromDomain, refreshAuthCookies } from '@/services/session/tokens';
import { useSession } from '@/services/session/useSession';
import { captureException } from '@/services/telemetry/crashReporting';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import { getCookieUrl, isCookieConsentSet, setCookieConsent } from '@/services/webView/cookies';
import { handleExternalLinks } from '@/services/webView/externalLinks';
import { isOperatorPage } from '@/services/webView/operatorPages';
import { handlePageMessage, type PageMessageReceiver } from './pageMessages';

type WebViewProps = Pick<PageViewProps, 'onNavigationStateChange' | 'onLoadProgress' | 'testID'> &
  Pick<PageMessageReceiver, 'onNavPostMessage' | 'onRatingTriggered'> & {
    /**
     * Receives the page's handle, through which a parent can load an address itself.
     */
    ref?: Ref<PageHandle>;
    url: string;
    /** Sets the consent cookie that the pages expect, if it is missing. */
    enableCookies?: boolean;
    /** Adds padding for the safe area at the top. */
    safeAreaInsets?: boolean;
    /**
     * On Android this also makes the app ask for the position permission when the view mounts.
     */
    geolocationEnabled?: boolean;
  };

/** The pages' own local storage entries about a customer's search and orders. */
const customerEntries = ['trips', 'current-trip', 'orders'];

/**
 * Looks before it writes, so that a consent cookie already there is not replaced. The look-up
 * needs a full address, while the write also takes the bare domain.
 */
const ensureConsent = async (domain: string) => {
  const address = makeUrlFromDomain(domain);
  if (!(await isCookieConsentSet(address))) {
    await setCookieConsent(address, domain);
  }
};

/**
 * Shows one of the operator's web pages, which shares its sign-in with the app and can send it
 * messages. Links to other sites open outside the app.
 */
export const WebView = ({
  ref,
  url,
  enableCookies = true,
  safeAreaInsets = true,
  geolocationEnabled = false,
  onNavPostMessage,
  onRatingTriggered,
  ...others
}: WebViewProps) => {
  const { bookingEngineDomain, journeyPlannerDomain } = useConfig();
  const { authenticationState, isAuthenticated, customerId } = useSession();
  const analytics = useAnalytics();
  const showOrderFailure = useAdditionAlert();
  const page = useRef<PageHandle>(null);
  // Set when the page reports a new sign-in and used up by the next run of the loading effect. It
  // is a ref because setting it must not render anything.
  const isRefreshedByPage = useRef(false);
  // Refs of children are attached before this runs, so the handle is already there on mount.
  useImperativeHandle(ref, () => page.current as PageHandle, []);

  const cookieUrl = getCookieUrl(url);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page of another site may have removed the cookies
  useEffect(() => {
    // Both domains are handled at the same time and nothing waits for them. A failure is reported
    // and does not keep the page from loading.
    if (enableCookies) {
      Promise.all([bookingEngineDomain, journeyPlannerDomain].map(ensureConsent)).catch(
        captureException,
      );
    }
  }, [cookieUrl, bookingEngineDomain, journeyPlannerDomain, enableCookies]);

  useEffect(() => {
    if (geolocationEnabled && isAndroid()) {
      // A refusal or failure is ignored, as the page can be shown without a position.
      positionService.requestPermission().catch(() => {});
    }
  }, [geolocationEnabled]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the page must follow every change of the sign-in
  useEffect(() => {
    // True only if the page announced the change and the customer is now signed in. For example, a
    // sign-in on the page sets the mark, the session follows, and this run skips the load because
    // the page already shows the new state. A later sign-out finds the mark cleared and loads the
    // page again.
    const isShown = isRefreshedByPage.current && isAuthenticated;
    // Cleared on each run, also when the load goes ahead, so that one announcement can never
    // suppress more than one load.
    isRefreshedByPage.current = false;
    if (!isShown) {
      page.current?.load(url, customerEntries);
    }
  }, [authenticationState, isAuthenticated, customerId, url]);

  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: another customer's page needs other cookies
    useCallback(() => {
      // The refresh may finish after the screen has lost focus, or after the address or the
      // customer has changed. The cleanup clears this run's own flag, so an outdated answer does
      // not load the page.
      let isFocused = true;
      refreshAuthCookies().then((isRewritten) => {
        if (isRewritten && isFocused) {
          page.current?.load(url);
        }
      });
      return () => {
        isFocused = false;
      };
    }, [url, customerId]),
  );

  const receive = useCallback(
    (text: string, pageAddress: string) => {
      // The sender's address is compared with the address shown before the text is even parsed.
      // Messages that fail this are dropped without a sign.
      if (isOperatorPage(pageAddress, url)) {
        handlePageMessage(text, {
          url,
          analytics,
          onAuthRefreshed: () => {
            isRefreshedByPage.current = true;
          },
          onOrderFailed: showOrderFailure,
          onNavPostMessage,
          onRatingTriggered,
        });
      }
    },
    [url, analytics, showOrderFailure, onNavPostMessage, onRatingTriggered],
  );

  return (
    <DefaultSafeAreaView edges={safeAreaInsets ? ['top'] : []}>
      <ScrollView contentContainerStyle={styles.page}>
        <PageView
          {...others}
          ref={page}
          address={url}
          geolocationEnabled={geolocationEnabled}
          shouldLoad={(address, navigationType) =>
            handleExternalLinks(address, navigationType, url)
          }
          onMessage={receive}
          renderError={() => (
            <View style={StyleSheet.absoluteFill}>
              <ScreenError />
            </View>
          )}
        />
      </ScrollView>
    </DefaultSafeAreaView>
  );
};

/**
 * Lets the content fill the scroll view even when it is shorter, so that the page gets the full
 * height.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1 } });
