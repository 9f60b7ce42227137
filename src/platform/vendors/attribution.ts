import { localAttribution } from './local/attribution';

export type StandardAttributionEvent =
  'LOGIN' | 'COMPLETE_REGISTRATION' | 'SEARCH' | 'ADD_TO_CART' | 'PURCHASE';

export interface AttributionContentItem {
  readonly canonicalIdentifier: string;
  readonly canonicalUrl?: string;
  readonly title?: string;
  readonly contentDescription?: string;
  readonly contentMetadata?: object;
}

export interface DigitalMarketsParameters {
  readonly isInEuropeanEconomicArea: boolean;
  readonly isAdPersonalizationAllowed: boolean;
  readonly isAdUserDataAllowed: boolean;
}

/** A link that the customer opened. */
export interface OpenedLink {
  readonly error?: unknown;
  readonly params?: Readonly<Record<string, unknown>>;
}

/** The attribution service. */
export interface Attribution {
  /**
   * Receives all opened links, including the one that started the app. Returns a function that
   * unsubscribes.
   */
  readonly subscribeToLinks: (listener: (link: OpenedLink) => void) => () => void;
  /** Added to all later requests of the SDK. */
  readonly setRequestMetadata: (name: string, value: string) => void;
  readonly setTrackingEnabled: (isEnabled: boolean) => void;
  readonly setDigitalMarketsParameters: (parameters: DigitalMarketsParameters) => void;
  readonly setIdentity: (id: string) => Promise<void>;
  readonly logOut: () => Promise<void>;
  readonly logEvent: (
    event: StandardAttributionEvent,
    parameters: object,
    contentItems?: readonly AttributionContentItem[],
  ) => Promise<void>;
  readonly logCustomEvent: (
    name: string,
    customData: Readonly<Record<string, string>>,
  ) => Promise<void>;
}

export const attribution: Attribution = localAttribution;
