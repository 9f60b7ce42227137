import { Config } from '@/config/Config';
import type { Attribution, OpenedLink } from '../attribution';
import { createLocalService } from '../outsideCalls';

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

export const localAttribution: Attribution = {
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
