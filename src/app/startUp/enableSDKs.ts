import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Config } from '@/config/Config';
import { USER_CENTRICS_TEMPLATES } from '@/config/consent';
import { isIOS } from '@/platform/system';
import { requestTrackingPermission } from '@/platform/tracking';
import { analytics } from '@/platform/vendors/analytics';
import { appEvents } from '@/platform/vendors/appEvents';
import { attribution } from '@/platform/vendors/attribution';
import type { Consents } from '@/platform/vendors/consent';
import { withTimeout } from '@/platform/withTimeout';
import { initSentry } from '@/services/telemetry/crashReporting';
import {
  setIsFacebookTrackingAllowed,
  setIsFirebaseTrackingAllowed,
  setIsTrackingAllowed,
} from '@/services/telemetry/trackingSwitches';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { mixpanelInit } from '@/services/telemetry/useMixpanel';
import { routingInstrumentation } from './routingInstrumentation';

const setAdvertiserTracking = (isEnabled: boolean) =>
  appEvents.setAdvertiserTrackingEnabled(isEnabled).catch(() => {});

/** iOS alone is asked and told. Elsewhere nothing is waited for, and analytics is still off at the event. */
const startSocialNetwork = async () => {
  if (isIOS() && !(await requestTrackingPermission())) {
    await setAdvertiserTracking(false);
    return;
  }
  appEvents.start();
  if (isIOS()) {
    await setAdvertiserTracking(true);
  }
  setIsTrackingAllowed(true);
  await sendEvent(AnalyticsContentTypes.GENERAL_APP, EventsAnalytics.OPEN_APP);
};

/** The service remembers the collection from start to start: a withdrawn consent has to end it. */
const stopAnalytics = () => analytics.setCollectionEnabled(false);

const startAnalytics = async (isStorageAllowed: boolean, isAdvertisingAllowed: boolean) => {
  if (isIOS() && !(await requestTrackingPermission())) {
    await stopAnalytics();
    return;
  }
  await analytics.setCollectionEnabled(true);
  await analytics.setConsent({
    analytics_storage: isStorageAllowed,
    ad_storage: isAdvertisingAllowed,
    ad_user_data: isAdvertisingAllowed,
    ad_personalization: isAdvertisingAllowed,
  });
  setIsTrackingAllowed(true);
};

/** Nobody waits for these steps, or hears of their failure. */
const inBackground = (step: Promise<void>) => {
  step.catch(() => {});
};

const startService = (templateId: string, sessionId: string) => {
  switch (templateId) {
    case USER_CENTRICS_TEMPLATES.FACEBOOK:
      setIsFacebookTrackingAllowed(true);
      appEvents.setAutomaticEventsEnabled(true);
      inBackground(startSocialNetwork());
      break;
    case USER_CENTRICS_TEMPLATES.SENTRY:
      if (!Config.isQuindle && Config.environmentType !== 'DEV') {
        initSentry(Config.environmentType, routingInstrumentation, Config.appDisplayName);
      }
      break;
    case USER_CENTRICS_TEMPLATES.MIXPANEL:
      inBackground(mixpanelInit(sessionId));
      break;
  }
};

/** Switches on what the customer agreed to, and nothing else. */
export const enableSDKs = async (consents: Consents, sessionId: string) => {
  // Nothing is on screen meanwhile, and the service may take minutes to find its id.
  const appInstanceId = await withTimeout(
    analytics.getAppInstanceId(),
    Config.appInitialLoadTimeout,
  );
  attribution.setRequestMetadata('$firebase_app_instance_id', appInstanceId ?? '');

  const isGranted = (template: USER_CENTRICS_TEMPLATES) =>
    consents.some(({ templateId, status }) => templateId === template && status);
  const isAdvertisingAllowed = isGranted(
    USER_CENTRICS_TEMPLATES.FIREBASE_GOOGLE_ANALYTICS_ADVERTISING,
  );

  for (const { templateId, status } of consents) {
    if (templateId === USER_CENTRICS_TEMPLATES.BRANCH) {
      attribution.setTrackingEnabled(status);
      attribution.setDigitalMarketsParameters({
        isInEuropeanEconomicArea: true,
        isAdPersonalizationAllowed: isAdvertisingAllowed,
        isAdUserDataAllowed: isAdvertisingAllowed,
      });
    } else if (status) {
      startService(templateId, sessionId);
    } else if (templateId === USER_CENTRICS_TEMPLATES.FACEBOOK) {
      // Remembered by the service, too.
      appEvents.setAutomaticEventsEnabled(false);
    }
  }

  if (isGranted(USER_CENTRICS_TEMPLATES.FIREBASE_ANALYTICS)) {
    setIsFirebaseTrackingAllowed(true);
    const isStorageAllowed = isGranted(USER_CENTRICS_TEMPLATES.FIREBASE_GOOGLE_ANALYTICS);
    inBackground(startAnalytics(isStorageAllowed, isAdvertisingAllowed));
  } else {
    inBackground(stopAnalytics());
  }
};
