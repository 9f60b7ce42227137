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
import { isFor, type PaymentAttempt, type Purchase, readPurchases } from './storedAttempts';

/** A payment that has brought nothing. It is kept until its customer has read of it. */
interface LostPayment extends Required<Purchase> {
  /** Null for a guest. */
  readonly customerId: number | null;
  /** In pence. */
  readonly amount: number;
  /** False if nobody knows whether the money was taken. */
  readonly isCharged: boolean;
}

const getAll = () => readPurchases<LostPayment>(SYNC_STORE_KEYS.LOST_PAYMENTS);

const getOthers = (purchase: Purchase) => getAll().filter((lost) => !isFor(purchase)(lost));

const storeAll = (lost: readonly LostPayment[]) =>
  syncStore.set(SYNC_STORE_KEYS.LOST_PAYMENTS, JSON.stringify(lost));

/** Those whose dialog is open. */
let shown: readonly Purchase[] = [];

const tell = (lost: LostPayment) => {
  const { kind, id, amount, isCharged } = lost;
  const formatMessage = createFormatMessage(generateDictionary(Config.appTenant));
  const close = () => {
    shown = shown.filter((purchase) => purchase !== lost);
  };
  shown = [...shown, lost];
  showSystemAlert(
    formatMessage(isCharged ? `payment.lost.${kind}.charged.title` : 'payment.lost.unknown.title'),
    formatMessage(`payment.lost.${kind}.${isCharged ? 'charged' : 'unknown'}.text`, {
      amount: getFormattedPrice(amount),
      id,
    }),
    [
      {
        text: formatMessage('menuScreen.helpButton.text'),
        onPress: () => {
          // Whoever calls the customer support needs the figures again.
          close();
          openInMenu(Routes.CUSTOMER_SERVICE)();
        },
      },
      {
        text: formatMessage('forms.alert.ok'),
        isCancel: true,
        onPress: () => {
          close();
          storeAll(getOthers(lost));
        },
      },
    ],
  );
};

/** Tells the customer, or a guest, of their lost payments: again and again, until they have confirmed it. */
export const tellLostPayments = () => {
  const owner = getOwnerId(store.getState());
  getAll()
    .filter((lost) => [null, owner].includes(lost.customerId) && !shown.some(isFor(lost)))
    .forEach(tell);
};

/** Keeps in mind what was taken from a card or wallet, or else what eVouchers have paid, and tells it. */
export const noteLostPayment = (attempt: PaymentAttempt) => {
  const { kind, id, customerId, means, totalPrice, voucherAmount, isCharged = false } = attempt;
  const amount = means === 'vouchers' ? totalPrice : totalPrice - voucherAmount;
  // Some changes of a season ticket cost nothing, or pay money out.
  if (amount > 0) {
    storeAll([...getOthers(attempt), { kind, id, customerId, amount, isCharged }]);
    tellLostPayments();
  }
};
