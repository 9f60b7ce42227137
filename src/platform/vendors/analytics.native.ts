import {
  getAnalytics,
  getAppInstanceId,
  logEvent,
  setAnalyticsCollectionEnabled,
  setConsent,
  setUserId,
} from '@react-native-firebase/analytics';
import type { Analytics } from './analytics';
import { hasModule } from './hasModule';
import { localAnalytics } from './local/analytics';

const service: Analytics = {
  getAppInstanceId: () => getAppInstanceId(getAnalytics()),
  setCollectionEnabled: (isEnabled) => setAnalyticsCollectionEnabled(getAnalytics(), isEnabled),
  setConsent: (consent) => setConsent(getAnalytics(), { ...consent }),
  setUserId: (id) => setUserId(getAnalytics(), id),
  logEvent: async (name, parameters) => logEvent(getAnalytics(), name, { ...parameters }),
};

export const analytics = hasModule('NativeRNFBTurboAnalytics') ? service : localAnalytics;
