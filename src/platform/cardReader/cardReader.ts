import { Config } from '@/config/Config';
import { NativeEvents, NFCModes } from '@/config/nfc';
import { httpClient } from '../httpClient';
import type { NFCEvent, NFCModule } from '../nfc';
import { hideCardReader, showCardReader } from './cardReaderPanel';

export interface TestCard {
  readonly label: string;
  /** Cards of other kinds have none. */
  readonly isrn?: string;
}

const testCards: readonly TestCard[] = [
  { label: 'Smartcard of tickets@passenger.example', isrn: '633597012345678901' },
  { label: 'Blocked smartcard', isrn: '633597012345670000' },
  { label: 'Bank card' },
];

const READING_MS = 1200;
const TIMEOUT_MS = 10_000;

const completions: Readonly<Record<NFCModes, NativeEvents>> = {
  [NFCModes.VIEWING_PRODUCTS]: NativeEvents.ON_READ_COMPLETE,
  [NFCModes.LOADING_PRODUCTS]: NativeEvents.ON_LOAD_COMPLETE,
  [NFCModes.FLEXI_ACTIVATION]: NativeEvents.ON_FLEXI_COMPLETE,
  [NFCModes.VIEWING_AND_LOADING_PRODUCTS]: NativeEvents.ON_VIEW_AND_LOAD_COMPLETE,
};

/** The local back end keeps what is on the cards, and loads what was bought for them. */
const readCard = async (isrn: string, mode: NFCModes) => {
  const { data } = await httpClient.post<NFCEvent>(
    `${Config.apiUrl}/outside/card-reader/taps`,
    { isrn, mode },
    { timeout: TIMEOUT_MS },
  );
  return data;
};

/**
 * Plays Android's card reader in a browser: while a screen scans, a panel offers cards to hold to the
 * phone, to take away too early or to fail to read.
 */
export const createCardReader = (tell: (event: NFCEvent) => void): NFCModule => {
  /** The card at the phone; a new object each time it is held there. */
  let held: object | undefined;

  const fail = (error: string) => {
    held = undefined;
    tell({ name: NativeEvents.ON_READ_ERROR, error });
  };

  const hold = async ({ isrn }: TestCard, mode: NFCModes) => {
    const thisTime = {};
    held = thisTime;
    tell({ name: NativeEvents.ON_CARD_DETECTED });
    await new Promise((resolve) => setTimeout(resolve, READING_MS));
    if (held !== thisTime) {
      return;
    }
    if (!isrn) {
      fail('ERROR_CM_UNSUPPORTED');
      return;
    }
    const read = await readCard(isrn, mode).catch(() => ({ error: 'ERROR_RTD_COMMS' }) as NFCEvent);
    if (held !== thisTime) {
      return;
    }
    const { error, isBlocked, ...result } = read;
    if (isBlocked) {
      tell({ name: NativeEvents.ON_ISRN_READ, isrn, isBlocked });
    }
    if (error) {
      fail(error);
      return;
    }
    held = undefined;
    tell({ name: completions[mode], ...result });
  };

  return {
    startNFC: (...[, mode = NFCModes.VIEWING_PRODUCTS]) => {
      showCardReader(testCards, {
        onHold: (card) => hold(card, mode),
        onTakeAway: () => {
          if (held) fail('ERROR_CM_IO');
        },
        onFail: () => fail('ERROR_RTD_UNSPECIFIED'),
      });
      tell({ name: NativeEvents.NFC_STARTED });
    },
    stopNFC: () => {
      held = undefined;
      hideCardReader();
      tell({ name: NativeEvents.NFC_STOPPED });
    },
  };
};
