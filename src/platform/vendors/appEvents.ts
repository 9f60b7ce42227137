import { localAppEvents } from './local/appEvents';

/** The social network's app events. */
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

export const appEvents: AppEvents = localAppEvents;
