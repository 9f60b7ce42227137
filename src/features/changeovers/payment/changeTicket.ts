import {
  endPaymentAttempt,
  leavePaymentAttempt,
  markPaymentSent,
} from '@/features/paymentAttempt/paymentAttempt';
import { getPaymentAttempt } from '@/features/paymentAttempt/storedAttempts';
import {
  toPaymentFailure,
  UnknownPaymentOutcome,
} from '@/features/paymentAttempt/UnknownPaymentOutcome';
import { dispatch } from '@/store/handle';
import type { ChangeoverPaymentResult } from '../changeoverRecords';
import { updateQorb } from '../updateQorb';
import {
  completeChangeover,
  getChangeoverPurchase,
  readChangedTickets,
} from './changeoverPurchase';
import { deletePreAuthChangeoverVouchers } from './voucherHolds';

/** Ends an attempt that has certainly cost nothing. */
export const giveUpPayment = async (changeoverId: number | string) => {
  const purchase = getChangeoverPurchase(changeoverId);
  if (getPaymentAttempt(purchase)?.voucherAmount) {
    await deletePreAuthChangeoverVouchers({ changeoverId }).catch(() => {});
  }
  endPaymentAttempt(undefined, purchase);
};

/**
 * Sends what pays and changes the ticket in one step. Without a clear answer the order's tickets decide;
 * a refusal may be wrong, too, as browsers and phones send a request again when the connection breaks.
 * Rejects with `UnknownPaymentOutcome` if nobody knows whether the ticket was changed.
 */
export const changeTicket = async (
  changeoverId: number | string,
  send: () => Promise<ChangeoverPaymentResult>,
): Promise<ChangeoverPaymentResult> => {
  const purchase = getChangeoverPurchase(changeoverId);
  const attempt = getPaymentAttempt(purchase);
  if (!attempt) {
    throw new Error('The payment has not begun.');
  }
  try {
    markPaymentSent(undefined, purchase);
  } catch (failure) {
    await giveUpPayment(changeoverId);
    throw failure;
  }
  try {
    const result = await send();
    // The answer may be that to a repetition, which changes nothing more.
    if (result.success || (await readChangedTickets(attempt).catch(() => {}))) {
      completeChangeover(attempt);
      return { ...result, success: true };
    }
    await giveUpPayment(changeoverId);
    dispatch(updateQorb());
    return result;
  } catch (failure) {
    const found = await readChangedTickets(attempt).then(Boolean, () => undefined);
    if (found) {
      completeChangeover(attempt);
      return { success: true };
    }
    const reason =
      found === undefined ? new UnknownPaymentOutcome(failure) : toPaymentFailure(failure);
    if (reason instanceof UnknownPaymentOutcome) {
      leavePaymentAttempt(purchase);
      dispatch(updateQorb());
    } else {
      await giveUpPayment(changeoverId);
    }
    throw reason;
  }
};
