import { useEffect, useSyncExternalStore } from 'react';
import { LogBox } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { useStatusBarInitialStyle } from '@/components/layout/useStatusBarInitialStyle';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { splash } from '@/platform/splash';
import { getConsentQuestion, subscribeToConsentQuestion } from '@/platform/vendors/local/consent';
import { useSession } from '@/services/session/useSession';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { Screens } from './Screens';
import { ConsentLayer } from './startUp/ConsentLayer';
import { CoveredPayment } from './startUp/CoveredPayment';
import { useInitialAppSetup } from './startUp/useInitialAppSetup';

if (__DEV__) {
  LogBox.ignoreLogs([
    'cycle',
    'A non',
    'Immutable',
    'EventEmitter',
    'Non-seria',
    'Serializ',
    "Can't perform",
    'possible unha',
    'EventEmitter.removeListener',
  ]);
}

/** The top of every screen: what has to be settled first, then the screens. */
export const App = () => {
  const { isAppReady, isConcentReady, appForceUpdateNode, easUpdateRequiredUpdateNode } =
    useInitialAppSetup();
  const consentQuestion = useSyncExternalStore(subscribeToConsentQuestion, getConsentQuestion);
  useStatusBarInitialStyle();
  // A sign-in or sign-out counts as an opening, too.
  useSession();

  useEffect(() => {
    sendEvent(AnalyticsContentTypes.GENERAL_APP, EventsAnalytics.OPEN_APP);
  });

  const cover = appForceUpdateNode ?? easUpdateRequiredUpdateNode;

  // The screens uncover themselves once they are drawn.
  const isCoverInTheWay = cover || (isAppReady && !isConcentReady);
  useEffect(() => {
    if (isCoverInTheWay) {
      splash.hide();
    }
  }, [isCoverInTheWay]);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      {cover ? (
        <>
          {cover}
          <CoveredPayment />
        </>
      ) : (
        <>
          {isAppReady && isConcentReady && <Screens />}
          {consentQuestion && <ConsentLayer {...consentQuestion} />}
        </>
      )}
    </SafeAreaProvider>
  );
};
