import { createLocalProductAnalytics } from './local/productAnalytics';

export type Properties = Readonly<Record<string, unknown>>;

/** A client of the product-analytics service. */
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

export type CreateProductAnalytics = (token: string) => ProductAnalytics;

/** The client sends no automatic events. */
export const createProductAnalytics: CreateProductAnalytics = createLocalProductAnalytics;
