import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { SYNC_STORE_KEYS } from '@/config/storageKeys';
import type { OrderExtras } from '@/features/delivery/deliveryParameters';
import { ecommerceAnalytics } from '@/features/order/ecommerce/ecommerceAnalytics';
import type { FormatMessage } from '@/i18n/formatMessage';
import type { Order } from '@/model/order/Order';
import { syncStore } from '@/platform/storage/syncStore';
import {
  resetPurchaseTicketTriggerAndTicketsWithTriggers,
  type TicketTriggers,
} from '@/services/telemetry/analyticsSlice';
import { captureMessage } from '@/services/telemetry/crashReporting';
import { logFBEventOrderPurchase } from '@/services/telemetry/socialNetworkEvents';
import { sendPurchase } from '@/services/telemetry/useAnalytics';
import {
  mixpanelSendIncrementProperty,
  mixpanelTrackEvent,
} from '@/services/telemetry/useMixpanel';
import { dispatch } from '@/store/handle';
import { logBranchEvent } from './attributionPurchase';
import { describePurchase } from './purchaseEvent';

const INCOMPLETE = 'Missing required parameter for facebook analytics';

const personalFields: readonly string[] = [
  'deviceToken',
  'email',
  'customerId',
  'customerName',
  // Whoever knows it can collect the tickets.
  'collectionReference',
  'address',
  'passenger',
  'selfPrintPassenger',
  'payments',
];

const capture = (text: string, order: Order) => {
  const record = JSON.stringify(order, (field, value) =>
    personalFields.includes(field) ? undefined : value,
  );
  captureMessage(text, { level: 'error', extra: { paidOrder: JSON.parse(record) } });
};

/** The ticket type of the fare whose first ticket costs most; the first of several. */
export const getMostExpensiveTicketTypeCode = ({ trips }: Pick<Order, 'trips'>) => {
  const fares = trips.flatMap(({ fares: given }) => [
    given.return,
    given.outwardSingle,
    given.returnSingle,
    given.fareOnly,
    given.season,
  ]);
  let highest = 0;
  let code = '';
  for (const fare of fares) {
    const price = fare?.tickets[0]?.price ?? 0;
    if (price > highest) {
      highest = price;
      code = fare?.ticketTypeCode?.code ?? '';
    }
  }
  return code;
};

const reportToSocialNetwork = async (order: Order) => {
  try {
    const purchase = {
      orderId: order.id,
      totalOrderAmount: order.totalPrice,
      deliveryMethod: order.delivery?.displayName,
      mostExpensiveTicketTypeCode: getMostExpensiveTicketTypeCode(order),
    };
    await logFBEventOrderPurchase(purchase);
  } catch {
    capture(INCOMPLETE, order);
  }
};

export interface Purchase {
  readonly order: Order;
  readonly extras: Partial<OrderExtras>;
  /** Where in the app each ticket was chosen. */
  readonly triggers: TicketTriggers | null;
  readonly appTenant: string;
  readonly formatMessage: FormatMessage;
}

/** Reports a purchase to all services that the customer has agreed to. Never fails. */
export const sendPurchaseReports = ({
  order,
  extras,
  triggers,
  appTenant,
  formatMessage,
}: Purchase) => {
  if (!order.id || !order.delivery?.displayName) {
    capture(INCOMPLETE, order);
    return;
  }
  reportToSocialNetwork(order);
  mixpanelTrackEvent(MIXPANEL_PROPERTY.PURCHASE, describePurchase(order, extras, formatMessage));
  try {
    logBranchEvent(order, appTenant);
  } catch {
    // The other services still learn of the purchase.
  }
  const payload = ecommerceAnalytics.purchase(order.id, order, triggers);
  if (payload) {
    sendPurchase(payload);
    dispatch(resetPurchaseTicketTriggerAndTicketsWithTriggers());
  } else {
    capture('Issue in google analytics', order);
  }
};

/** Counts the trips that were bought again from earlier ones. */
export const countReorders = ({ trips }: Pick<Order, 'trips'>) =>
  mixpanelSendIncrementProperty(
    MIXPANEL_PROPERTY.REORDERS,
    trips.filter((trip) => trip.hasFareOnlyFare()).length,
  );

const rememberReport = (orderId: string) => {
  try {
    syncStore.set(SYNC_STORE_KEYS.REPORTED_ORDER, orderId);
  } catch {
    // After a restart the purchase may be reported again.
  }
};

/** Reports a purchase once, however often its confirmation is opened, also after a restart. */
export const reportOnce = (purchase: Purchase) => {
  const { order } = purchase;
  if (syncStore.getString(SYNC_STORE_KEYS.REPORTED_ORDER) === order.id) {
    return;
  }
  if (order.delivery?.displayName) {
    rememberReport(order.id);
    countReorders(order);
  }
  sendPurchaseReports(purchase);
};
