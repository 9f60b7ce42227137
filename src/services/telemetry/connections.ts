import { captureMessage } from './crashReporting';
import { resumeIsNetworkReachableSentryTag, setNetworkReachableSentryTag } from './networkTags';
import { setUserId } from './useAnalytics';
import { resetMixpanel } from './useMixpanel';

/** What the gateway and the session tell telemetry; start-up hands it to `connectServices`. */
export const telemetry = {
  setUserId: (customerId: number | null) => {
    setUserId(customerId);
  },
  resetProductAnalytics: resetMixpanel,
  reportMessage: (message: string) => captureMessage(message),
  setNetworkReachable: (isReachable: boolean) => setNetworkReachableSentryTag(isReachable),
  resumeNetworkReachable: () => resumeIsNetworkReachableSentryTag(),
} as const;
