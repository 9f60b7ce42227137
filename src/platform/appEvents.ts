import { createLocalService } from './vendors/outsideCalls';

/** The social network's app events. A phone build puts its SDK behind this type in `appEvents.native.ts`. */
export interface AppEvents {
  readonly setAutomaticEventsEnabled: (isEnabled: boolean) => void;
  readonly start: () => void;
  readonly setAdvertiserTrackingEnabled: (isEnabled: boolean) => Promise<void>;
  readonly logEvent: (name: string, parameters: object) => void;
  /** For customers who must not be tracked individually. */
  readonly logAggregatedEvent: (
    name: string,
    value: number,
    currency: string,
    parameters: object,
  ) => void;
}

const service = createLocalService('appEvents');

export const appEvents: AppEvents = {
  setAutomaticEventsEnabled: (isEnabled) => service.take('setAutomaticEventsEnabled', isEnabled),
  start: () => service.take('start'),
  setAdvertiserTrackingEnabled: (isEnabled) =>
    service.send('setAdvertiserTrackingEnabled', isEnabled),
  logEvent: (name, parameters) => service.take('logEvent', name, parameters),
  logAggregatedEvent: (name, value, currency, parameters) =>
    service.take('logAggregatedEvent', name, value, currency, parameters),
};
