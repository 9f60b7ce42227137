import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';
import { format } from 'date-fns';
import { Config } from '@/config/Config';
import { httpClient } from '@/platform/httpClient';
import { isWebPage } from '@/services/gateway/gatewayError';

export interface FlexiPass {
  /** The card's number, with or without blanks. */
  readonly isrn: string;
  readonly oid: number;
  readonly productIdentifier: string;
}

/** Without a limit, a phone that loses its connection may wait for hours, and no pass can be activated. */
const LONGEST_WAIT_MS = 30_000;

const sign = (text: string, secret: string) =>
  btoa(String.fromCharCode(...hmac(sha256, utf8ToBytes(secret), utf8ToBytes(text))));

/** Asks the smartcard service to activate a pass when the card is next held to a phone. */
export const postFlexiActivate = async ({ isrn, oid, productIdentifier }: FlexiPass) => {
  const { rtdApiUrl, rtdApiBrandId, rtdSecretHmac } = Config;
  if (!rtdSecretHmac) {
    throw new Error('This build cannot sign activations.');
  }
  const timestamp = format(new Date(), 'ddMMyyyyHHmm');
  const cardNumber = isrn.replace(/\s/g, '');
  const signature = sign(`${cardNumber}${productIdentifier}${oid}${timestamp}`, rtdSecretHmac);
  const { data } = await httpClient.post(
    `${rtdApiUrl}/rtd-activation/activate`,
    { isrn: cardNumber, oid, productIdentifier },
    {
      timeout: LONGEST_WAIT_MS,
      headers: {
        'x-brand-id': rtdApiBrandId,
        'Content-Type': 'application/json',
        'x-timestamp': timestamp,
        'x-signature': signature,
      },
    },
  );
  if (isWebPage(data)) {
    throw new Error('The answer is not from the service.');
  }
};
