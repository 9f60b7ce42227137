import { useEffect, useSyncExternalStore } from 'react';
import { LogBox } from 'react-native';
import { useStatusBarInitialStyle } from '@/components/layout/useStatusBarInitialStyle';
import { lazyLayer } from '@/components/lazyLayer';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { GestureRoot } from '@/platform/gestureRoot';
import { SafeAreaProvider } from '@/platform/safeArea';
import { splash } from '@/platform/splash';
import { getConsentQuestion, subscribeToConsentQuestion } from '@/platform/vendors/consent';
import { useSession } from '@/services/session/useSession';
import { sendEvent } from '@/services/telemetry/useAnalytics';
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

const ConsentLayer = lazyLayer(
  async () => (await import('./startUp/ConsentLayer')).ConsentLayer,
  ({ giveUp }) => giveUp(),
);

const loadScreens = async () => (await import('./Screens')).Screens;
const Screens = lazyLayer(loadScreens);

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

  // Their code is loaded as soon as the back end has been asked what the app may do.
  useEffect(() => {
    setTimeout(() => loadScreens().catch(() => {}));
  }, []);

  // The screens uncover themselves once they are drawn.
  const isCoverInTheWay =
    appForceUpdateNode || easUpdateRequiredUpdateNode || (isAppReady && !isConcentReady);
  useEffect(() => {
    if (isCoverInTheWay) {
      splash.hide();
    }
  }, [isCoverInTheWay]);

  if (appForceUpdateNode) {
    return (
      <GestureRoot>
        <SafeAreaProvider>{appForceUpdateNode}</SafeAreaProvider>
      </GestureRoot>
    );
  }
  if (easUpdateRequiredUpdateNode) {
    return easUpdateRequiredUpdateNode;
  }
  return (
    <>
      {isAppReady && isConcentReady && <Screens />}
      {consentQuestion && (
        <SafeAreaProvider>
          <ConsentLayer {...consentQuestion} />
        </SafeAreaProvider>
      )}
    </>
  );
};
