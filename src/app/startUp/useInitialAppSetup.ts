import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useNetworkAlerts } from '@/components/status/useNetworkAlerts';
import { Config } from '@/config/Config';
import { useInitialAppVersionValidation } from '@/features/versioning/useInitialAppVersionValidation';
import { useInitialEASUpdateSync } from '@/features/versioning/useInitialEASUpdateSync';
import { onReturnToForeground } from '@/platform/appState';
import { getNetworkState, onReconnect } from '@/platform/networkState';
import { configureAndLoadRemoteConfig } from '@/services/remoteConfig';
import { getSettingsIsConcentReady } from '@/services/settings/settingsSlice';
import { useSelector } from '@/store/hooks';
import { promiseAllSettled } from './promiseAllSettled';
import { routingInstrumentation } from './routingInstrumentation';
import { useConsentStep } from './useConsentStep';
import { useSessionId } from './useSessionId';

const isOffline = async () => (await getNetworkState()).isConnected === false;

/** Finds out what the app may do, while the splash screen is up, but not for longer than a customer waits. */
export const useInitialAppSetup = () => {
  const [isAppReady, setIsAppReady] = useState(false);
  const isConcentReady = useSelector(getSettingsIsConcentReady);
  const fallbackTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { showCheckYourNetworkAlert } = useNetworkAlerts();
  const { checkForUpdateAndSyncEASUpdate, easUpdateRequiredUpdateNode } = useInitialEASUpdateSync();
  const { validateAppVersion, setDefaultFeatureFlags, appForceUpdateNode } =
    useInitialAppVersionValidation();
  const sessionId = useSessionId();
  useConsentStep(isAppReady, sessionId);

  const cancelFallback = useCallback(() => clearTimeout(fallbackTimer.current), []);

  const lacksAnswers = useRef(false);
  const openWithoutAnswers = useEffectEvent(() => {
    lacksAnswers.current = true;
    setDefaultFeatureFlags();
    setIsAppReady(true);
  });
  const startWithoutAnswers = useEffectEvent(() => {
    openWithoutAnswers();
    showCheckYourNetworkAlert();
  });

  const runTasks = useEffectEvent(async (timeout: number) => {
    try {
      if (await isOffline()) {
        cancelFallback();
        startWithoutAnswers();
        return;
      }
      await promiseAllSettled<unknown>([
        checkForUpdateAndSyncEASUpdate(
          Config.appEASUpdateCheckForUpdateTimeout,
          Config.appEASUpdateDownloadTimeout,
        ),
        configureAndLoadRemoteConfig(timeout),
        validateAppVersion(timeout),
      ]);
    } finally {
      cancelFallback();
      setIsAppReady(true);
    }
  });

  const refresh = useEffectEvent(async (timeout: number) => {
    if (!(await isOffline())) {
      await promiseAllSettled<unknown>([
        configureAndLoadRemoteConfig(timeout),
        validateAppVersion(timeout),
      ]);
    }
  });

  useEffect(() => {
    fallbackTimer.current = setTimeout(startWithoutAnswers, Config.appInitialLoadTimeout);
    runTasks(Config.appConfigApiTimeout).catch(() => {});
    return cancelFallback;
  }, [cancelFallback]);

  useEffect(
    () => onReturnToForeground(() => refresh(Config.appInitialLoadTimeout).catch(() => {})),
    [],
  );

  useEffect(
    () =>
      onReconnect(() => {
        // Without the answers nobody can pay by card.
        if (lacksAnswers.current) {
          lacksAnswers.current = false;
          refresh(Config.appInitialLoadTimeout).catch(() => {});
        }
      }),
    [],
  );

  const isUpdating = easUpdateRequiredUpdateNode !== null;
  const hasFoundUpdate = useRef(false);
  const followUpdate = useEffectEvent((isRunning: boolean) => {
    if (isRunning) {
      hasFoundUpdate.current = true;
      cancelFallback();
    } else if (hasFoundUpdate.current && !isAppReady) {
      // The splash screen has gone: without this the screen would stay empty for as long as others take.
      fallbackTimer.current = setTimeout(openWithoutAnswers, Config.appInitialLoadTimeout);
    }
  });
  useEffect(() => followUpdate(isUpdating), [isUpdating]);

  return {
    isAppReady,
    isConcentReady,
    appForceUpdateNode,
    easUpdateRequiredUpdateNode,
    routingInstrumentation,
  };
};
