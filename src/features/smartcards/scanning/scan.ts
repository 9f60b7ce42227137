import { NFCModes } from '@/config/nfc';
import { nfcModule } from '@/platform/nfc';
import { isIOS } from '@/platform/system';

const CALLER_TAG = 'app';

/** Android has one card reader for all screens. */
let isStarted = false;

const iPhoneStarts: Readonly<Record<NFCModes, () => void>> = {
  [NFCModes.VIEWING_PRODUCTS]: () => nfcModule?.startNFC?.(),
  [NFCModes.LOADING_PRODUCTS]: () => nfcModule?.loadProducts?.(''),
  [NFCModes.FLEXI_ACTIVATION]: () => nfcModule?.loadProducts?.('3'),
  [NFCModes.VIEWING_AND_LOADING_PRODUCTS]: () => nfcModule?.viewAndLoadProducts?.(''),
};

/** Returns false if the card reader is at work already. */
export const startScan = (mode: NFCModes) => {
  if (isStarted) {
    return false;
  }
  if (isIOS()) {
    iPhoneStarts[mode]();
  } else {
    isStarted = true;
    nfcModule?.startNFC?.(CALLER_TAG, mode);
  }
  return true;
};

/** The next start reaches the card reader, whatever it does now. */
export const forgetScan = () => {
  isStarted = false;
};

export const stopScan = () => {
  forgetScan();
  if (!isIOS()) {
    nfcModule?.stopNFC?.(CALLER_TAG);
  }
};
