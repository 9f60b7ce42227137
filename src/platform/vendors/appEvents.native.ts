import { AEMReporterIOS, AppEventsLogger, Settings } from 'react-native-fbsdk-next';
import { isIOS } from '@/platform/system';
import type { AppEvents } from './appEvents';
import { hasModule } from './hasModule';
import { localAppEvents } from './local/appEvents';

let isAutomatic = false;

const service: AppEvents = {
  setAutomaticEventsEnabled: (isEnabled) => {
    isAutomatic = isEnabled;
    // iPhones take no settings before the start, and send nothing either.
    if (!isIOS()) {
      Settings.setAutoLogAppEventsEnabled(isEnabled);
    }
  },
  start: () => {
    Settings.initializeSDK();
    Settings.setAutoLogAppEventsEnabled(isAutomatic);
  },
  setAdvertiserTrackingEnabled: async (isEnabled) => {
    await Settings.setAdvertiserTrackingEnabled(isEnabled);
  },
  logEvent: (name, parameters) => AppEventsLogger.logEvent(name, { ...parameters }),
  logAggregatedEvent: (name, value, currency, parameters) =>
    AEMReporterIOS.logAEMEvent(name, value, currency, { ...parameters }),
};

export const appEvents = hasModule('FBSettings') ? service : localAppEvents;
