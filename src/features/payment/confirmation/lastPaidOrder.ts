import { SYNC_STORE_KEYS } from '@/config/storageKeys';
import type { Order } from '@/model/order/Order';
import { getOrderToStore, restoreOrder } from '@/model/order/storedOrder';
import { ServiceTime } from '@/model/ServiceTime';
import { syncStore } from '@/platform/storage/syncStore';

const ISO_WITH_OFFSET = "yyyy-MM-dd'T'HH:mm:ss.SSSxxx";

export interface LastPaidOrder {
  /** Without the customer's name, address and the like. */
  readonly order: Order;
  /** Whom alone it may be told; null for a guest. */
  readonly paidBy?: number | null;
  readonly savedTime: ServiceTime;
}

/** Stores the order that was just paid, to warn before the same trips are bought again. */
export const setLastOrder = (order: Order, paidBy: number | null) => {
  const { deviceToken, email, customerName, delivery, payments, ...record } =
    getOrderToStore(order);
  const savedTime = { datetime: ServiceTime.now().format(ISO_WITH_OFFSET) };
  syncStore.set(SYNC_STORE_KEYS.BASKET, JSON.stringify({ ...record, savedTime, paidBy }));
};

/** Throws if the stored record cannot be read. */
export const getLastPaidOrder = (): LastPaidOrder | undefined => {
  const text = syncStore.getString(SYNC_STORE_KEYS.BASKET);
  if (!text) {
    return undefined;
  }
  const { savedTime, paidBy, ...record } = JSON.parse(text);
  return { order: restoreOrder(record), paidBy, savedTime: new ServiceTime(savedTime.datetime) };
};

/** The same for digital railcards. */
export const setLastDRCOrder = (order: object) =>
  syncStore.set(SYNC_STORE_KEYS.DRC_BASKET, JSON.stringify(order));

export const getLastPaidDRCOrder = (): Readonly<Record<string, unknown>> | undefined => {
  const text = syncStore.getString(SYNC_STORE_KEYS.DRC_BASKET);
  return text ? JSON.parse(text) : undefined;
};
