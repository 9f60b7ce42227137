import { createLocalService } from './outsideCalls';

type Properties = Readonly<Record<string, unknown>>;

/**
 * A client of the product-analytics service. A phone build puts the SDK's behind this type in
 * `productAnalytics.native.ts`.
 */
export interface ProductAnalytics {
  /**
   * Starts the client with the customer's consent. The super properties are added to every event.
   */
  readonly start: (superProperties: Properties) => Promise<void>;
  readonly identify: (id: string) => Promise<void>;
  readonly track: (event: string, properties?: Properties) => void;
  /** Starts a timer whose duration is added to the next event of this name. */
  readonly timeEvent: (event: string) => void;
  readonly registerSuperProperties: (properties: Properties) => void;
  /** Sets only properties that have no value yet. */
  readonly registerSuperPropertiesOnce: (properties: Properties) => void;
  readonly setProfileProperties: (properties: Properties) => void;
  readonly incrementProfileProperties: (amounts: Readonly<Record<string, number>>) => void;
  /** Forgets the identity and the super properties. */
  readonly reset: () => void;
}

const service = createLocalService('productAnalytics');

/** The client sends no automatic events. */
export const createProductAnalytics = (_token: string): ProductAnalytics => {
  let superProperties: Properties = {};
  const timers = new Map<string, number>();

  // The service expects seconds.
  const takeDuration = (event: string) => {
    const started = timers.get(event);
    timers.delete(event);
    return started === undefined ? {} : { $duration: (Date.now() - started) / 1000 };
  };

  return {
    start: async (properties) => {
      await service.send('start', properties);
      superProperties = properties;
    },
    identify: (id) => service.send('identify', id),
    track: (event, properties) =>
      service.take('track', event, { ...superProperties, ...takeDuration(event), ...properties }),
    timeEvent: (event) => {
      timers.set(event, Date.now());
    },
    registerSuperProperties: (properties) => {
      service.take('registerSuperProperties', properties);
      superProperties = { ...superProperties, ...properties };
    },
    registerSuperPropertiesOnce: (properties) => {
      service.take('registerSuperPropertiesOnce', properties);
      superProperties = { ...properties, ...superProperties };
    },
    setProfileProperties: (properties) => service.take('setProfileProperties', properties),
    incrementProfileProperties: (amounts) => service.take('incrementProfileProperties', amounts),
    reset: () => {
      service.take('reset');
      superProperties = {};
      timers.clear();
    },
  };
};
