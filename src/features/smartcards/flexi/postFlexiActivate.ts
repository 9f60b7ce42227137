import { format } from 'date-fns';
import { Config } from '@/config/Config';
import { httpClient } from '@/platform/httpClient';
import { sign } from '@/platform/signature';

export interface FlexiPass {
  /** The card's number, with or without blanks. */
  readonly isrn: string;
  readonly oid: number;
  readonly productIdentifier: string;
}

/** Without a limit, a phone that loses its connection may wait for hours, and no pass can be activated. */
const LONGEST_WAIT_MS = 30_000;

/** Asks the smartcard service to activate a pass when the card is next held to a phone. */
export const postFlexiActivate = async ({ isrn, oid, productIdentifier }: FlexiPass) => {
  const { rtdApiUrl, rtdApiBrandId, rtdSecretHmac } = Config;
  if (!rtdSecretHmac) {
    throw new Error('This build cannot sign activations.');
  }
  const timestamp = format(new Date(), 'ddMMyyyyHHmm');
  const cardNumber = isrn.replace(/\s/g, '');
  const signature = await sign(
    `${cardNumber}${productIdentifier}${oid}${timestamp}`,
    rtdSecretHmac,
  );
  await httpClient.post(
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
};
