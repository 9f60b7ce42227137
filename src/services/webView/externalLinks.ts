import { openUrl } from '@/services/links';
import { isOperatorPage } from './operatorPages';

/** The native web view may report one press twice. */
const REPEAT_GUARD_MS = 500;

let justOpened: string | undefined;

const openOutside = (address: string) => {
  if (address === justOpened) {
    return;
  }
  justOpened = address;
  openUrl(address);
  setTimeout(() => {
    if (justOpened === address) {
      justOpened = undefined;
    }
  }, REPEAT_GUARD_MS);
};

/** Phone numbers and e-mail addresses cannot be shown in a web view. */
const isWebAddress = (address: string) => /^(https?|about|blob|data):/i.test(address);

/**
 * Decides whether the web view opened for `shownAddress` loads an address. Links to other sites
 * open outside the app.
 */
export const handleExternalLinks = (
  address: string | undefined,
  navigationType: string | undefined,
  shownAddress: string,
) => {
  if (!address) {
    return false;
  }
  const isLoadedHere =
    isWebAddress(address) && (navigationType !== 'click' || isOperatorPage(address, shownAddress));
  if (!isLoadedHere) {
    openOutside(address);
  }
  return isLoadedHere;
};
