import { Config } from '@/config/Config';
import { createLocalService } from './outsideCalls';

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

/** The attribution service. A phone build puts its SDK behind this type in `attribution.native.ts`. */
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

const service = createLocalService('attribution');

/**
 * Development builds read a link from the page's address, its parameters included:
 *   http://localhost:8081/?link=calling-points&trainRID=...&from=WAT&to=SOU
 *   http://localhost:8081/?link=journey-plan&$custom_meta_tags={"origin":"WAT","adults":2}
 */
const readLinkOfAddress = (): OpenedLink | undefined => {
  const address = Config.environmentType === 'DEV' ? (globalThis.location?.search ?? '') : '';
  const { link, ...others } = Object.fromEntries(new URLSearchParams(address));
  return link ? { params: { ...others, $deeplink_path: link } } : undefined;
};

/** Read at start-up, as navigation changes the page's address. */
let startLink = readLinkOfAddress();
const linkListeners = new Set<(link: OpenedLink) => void>();

/** Simulates a customer opening a link while the app runs. */
export const openAttributionLink = (link: OpenedLink) => {
  for (const listener of linkListeners) {
    listener(link);
  }
};

export const attribution: Attribution = {
  subscribeToLinks: (listener) => {
    linkListeners.add(listener);
    if (startLink) {
      listener(startLink);
      startLink = undefined;
    }
    return () => {
      linkListeners.delete(listener);
    };
  },
  setRequestMetadata: (name, value) => service.take('setRequestMetadata', name, value),
  setTrackingEnabled: (isEnabled) => service.take('setTrackingEnabled', isEnabled),
  setDigitalMarketsParameters: (parameters) =>
    service.take('setDigitalMarketsParameters', parameters),
  setIdentity: (id) => service.send('setIdentity', id),
  logOut: () => service.send('logOut'),
  logEvent: (event, parameters, contentItems = []) =>
    service.send('logEvent', event, parameters, contentItems),
  logCustomEvent: (name, customData) => service.send('logCustomEvent', name, customData),
};
