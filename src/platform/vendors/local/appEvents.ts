import type { AppEvents } from '../appEvents';
import { createLocalService } from '../outsideCalls';

const service = createLocalService('appEvents');

export const localAppEvents: AppEvents = {
  setAutomaticEventsEnabled: (isEnabled) => service.take('setAutomaticEventsEnabled', isEnabled),
  start: () => service.take('start'),
  setAdvertiserTrackingEnabled: (isEnabled) =>
    service.send('setAdvertiserTrackingEnabled', isEnabled),
  logEvent: (name, parameters) => service.take('logEvent', name, parameters),
  logAggregatedEvent: (name, value, currency, parameters) =>
    service.take('logAggregatedEvent', name, value, currency, parameters),
};
