import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { Config } from '@/config/Config';
import { FulfilmentType } from '@/config/orders';

const getChannel = (fulfilmentType: string | null | undefined, isProduction: boolean) => {
  switch (fulfilmentType) {
    case FulfilmentType.COLLECTION:
      return '105';
    case FulfilmentType.SMARTCARD:
      return isProduction ? '1101' : '1011';
    default:
      return '106';
  }
};

/**
 * The reference under which the card for an order is charged. It depends on the delivery: a payment
 * that has been sent is asked for, and fulfilled, under the reference with which it was sent.
 */
export const getTransactionMerchantRef = ({
  fulfilmentType,
  isProduction,
  orderId,
}: {
  readonly fulfilmentType?: string | null;
  readonly isProduction: boolean;
  readonly orderId: string;
}) => {
  const reference = `${Config.nlc}${getChannel(fulfilmentType, isProduction)}-${orderId}`;
  if (isProduction) {
    return reference;
  }
  // Test back ends share one provider account and would otherwise use the same references.
  const hash = bytesToHex(md5(utf8ToBytes(`${Config.apiUrl}${orderId}`)));
  return `${reference}-${hash.slice(0, 10)}`;
};

export const getRailcardTransactionMerchantRef = ({
  railcardId = '',
}: {
  readonly railcardId?: string;
}) => `${Config.nlc}106-${Config.appTenant}-rc-${railcardId}`;

export const getChangeoverTransactionMerchantRef = ({
  changeoverId = '',
}: {
  readonly changeoverId?: string;
}) => `${Config.nlc}106-${Config.appTenant}-ch-${changeoverId}`;

/** The reference under which the provider keeps a customer's cards. */
export const createMerchantRef = (customerId: string | number) =>
  `${Config.appTenant}-${Config.nlc}-${customerId}`;

export const getChangeoverIdFromMerchantRef = (reference?: string) => reference?.split('-ch-')[1];

export const getRailcardIdFromMerchantRef = (reference?: string) => reference?.split('-rc-')[1];
