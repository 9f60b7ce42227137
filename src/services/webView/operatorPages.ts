import { Config } from '@/config/Config';

const readAddress = (address: string) => {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
};

/** Development builds alone have pages on this machine, without encryption. */
const isLocal = ({ hostname }: URL) =>
  Config.environmentType === 'DEV' && hostname === readAddress(Config.apiUrl)?.hostname;

/**
 * Whether the operator answers for a page: those of its sites and of the site that the web view was
 * opened for. Only they may ask the app for anything.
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
