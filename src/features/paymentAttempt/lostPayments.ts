import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import { SYNC_STORE_KEYS } from '@/config/storageKeys';
import { generateDictionary } from '@/i18n/dictionary';
import { createFormatMessage } from '@/i18n/formatMessage';
import { getFormattedPrice } from '@/model/price';
import { syncStore } from '@/platform/storage/syncStore';
import { showSystemAlert } from '@/platform/systemAlert';
import { openInMenu } from '@/services/openInMenu';
import { getOwnerId } from '@/services/session/sessionSlice';
import { store } from '@/store/handle';
import type { PaymentAttempt } from './storedAttempts';

/** A payment for an order that has brought no ticket. It is kept until its customer has read of it. */
interface LostPayment {
  readonly orderId: string;
  /** Null for a guest. */
  readonly customerId: number | null;
  /** In pence. */
  readonly amount: number;
  /** False if nobody knows whether the money was taken. */
  readonly isCharged: boolean;
}

const getAll = (): readonly LostPayment[] => {
  try {
    return JSON.parse(syncStore.getString(SYNC_STORE_KEYS.LOST_PAYMENTS) ?? '[]');
  } catch {
    return [];
  }
};

const getOthers = (orderId: string) => getAll().filter((lost) => lost.orderId !== orderId);

const storeAll = (lost: readonly LostPayment[]) =>
  syncStore.set(SYNC_STORE_KEYS.LOST_PAYMENTS, JSON.stringify(lost));

/** The orders whose dialog is open. */
const shown = new Set<string>();

const tell = ({ orderId, amount, isCharged }: LostPayment) => {
  const formatMessage = createFormatMessage(generateDictionary(Config.appTenant));
  const kind = isCharged ? 'charged' : 'unknown';
  shown.add(orderId);
  showSystemAlert(
    formatMessage(`payment.lost.${kind}.title`),
    formatMessage(`payment.lost.${kind}.text`, { amount: getFormattedPrice(amount), orderId }),
    [
      {
        text: formatMessage('menuScreen.helpButton.text'),
        onPress: () => {
          // Whoever calls the customer support needs the figures again.
          shown.delete(orderId);
          openInMenu(Routes.CUSTOMER_SERVICE)();
        },
      },
      {
        text: formatMessage('forms.alert.ok'),
        isCancel: true,
        onPress: () => {
          shown.delete(orderId);
          storeAll(getOthers(orderId));
        },
      },
    ],
  );
};

/** Tells the customer, or a guest, of their lost payments: again and again, until they have confirmed it. */
export const tellLostPayments = () => {
  const owner = getOwnerId(store.getState());
  getAll()
    .filter(({ customerId, orderId }) => [null, owner].includes(customerId) && !shown.has(orderId))
    .forEach(tell);
};

/** Keeps in mind what was taken from a card or wallet, or else what eVouchers have paid, and tells it. */
export const noteLostPayment = (attempt: PaymentAttempt) => {
  const { id, customerId, means, totalPrice, voucherAmount, isCharged = false } = attempt;
  const amount = means === 'vouchers' ? totalPrice : totalPrice - voucherAmount;
  shown.delete(id);
  storeAll([...getOthers(id), { orderId: id, customerId, amount, isCharged }]);
  tellLostPayments();
};
