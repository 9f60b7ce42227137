import { openUrl } from '@/services/links';
import { isOperatorPage } from './operatorPages';

/** The phone may ask twice about one press. */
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

/** A phone number or an e-mail address is nothing that a web view could show. */
const isWebAddress = (address: string) => /^(https?|about|blob|data):/i.test(address);

/**
 * Whether the web view opened for `shownAddress` is to load an address. A pressed link that leaves the
 * operator's sites opens outside the app.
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
