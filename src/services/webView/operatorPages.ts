import { Config } from '@/config/Config';

const readAddress = (address: string) => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

/** Only development builds may load unencrypted pages, from this machine. */
const isLocal = ({ hostname }: URL) =>
  Config.environmentType === 'DEV' && hostname === readAddress(Config.apiUrl)?.hostname;

/**
 * Whether a page belongs to the operator: to one of its sites or to the site that the web view was
 * opened for. Only these pages may send messages to the app.
 */
export const isOperatorPage = (address: string, shownAddress: string) => {
  const page = readAddress(address);
  if (!page || !(page.protocol === 'https:' || isLocal(page))) {
    return false;
  }
  const { bookingEngineDomain, journeyPlannerDomain, autoDRDomain, liveDepartureDomain } = Config;
  return [
    bookingEngineDomain,
    journeyPlannerDomain,
    autoDRDomain,
    liveDepartureDomain,
    readAddress(shownAddress)?.hostname,
  ].some((domain) => domain && (page.hostname === domain || page.hostname.endsWith(`.${domain}`)));
};
