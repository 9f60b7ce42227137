import { AEMReporterIOS, AppEventsLogger, Settings } from 'react-native-fbsdk-next';
import type { AppEvents } from './appEvents';
import { hasModule } from './hasModule';
import { localAppEvents } from './local/appEvents';

const service: AppEvents = {
  setAutomaticEventsEnabled: (isEnabled) => Settings.setAutoLogAppEventsEnabled(isEnabled),
  start: () => Settings.initializeSDK(),
  setAdvertiserTrackingEnabled: async (isEnabled) => {
    await Settings.setAdvertiserTrackingEnabled(isEnabled);
  },
  logEvent: (name, parameters) => AppEventsLogger.logEvent(name, { ...parameters }),
  logAggregatedEvent: (name, value, currency, parameters) =>
    AEMReporterIOS.logAEMEvent(name, value, currency, { ...parameters }),
};

export const appEvents = hasModule('FBSettings') ? service : localAppEvents;
