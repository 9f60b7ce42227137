import { Config } from '@/config/Config';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { keepWish } from '@/features/assistedTravel/checkout/assistanceWishes';
import type { OrderExtras } from '@/features/delivery/deliveryParameters';
import { finishPaidOrder } from '@/features/order/openOrder';
import { getOrderState } from '@/features/order/orderSlice';
import { completePayment } from '@/features/paymentAttempt/settlePayment';
import { getPaymentAttempt } from '@/features/paymentAttempt/storedAttempts';
import { holdNewTickets } from '@/features/tickets/holdNewTickets';
import { resetOrderTickets } from '@/features/tickets/ticketsSlice';
import { generateDictionary } from '@/i18n/dictionary';
import { createFormatMessage } from '@/i18n/formatMessage';
import type { Order } from '@/model/order/Order';
import { showSystemAlert } from '@/platform/systemAlert';
import { navigate } from '@/services/navigation';
import { isFormBeingTyped, openInFreeTabs } from '@/services/openForms';
import { getSession } from '@/services/session/sessionSlice';
import {
  mixpanelRegisterSuperPropertiesOnce,
  mixpanelSendIncrementProperty,
} from '@/services/telemetry/useMixpanel';
import { dispatch, store } from '@/store/handle';
import { setLastOrder } from './lastPaidOrder';

const { PURCHASES_SEASON_TICKETS, PURCHASES_DAY_TICKETS, FIRST_PURCHASE_DATE } = MIXPANEL_PROPERTY;

const noExtras: OrderExtras = {
  isJourneyAlertAdded: false,
  isTimetableAlertSelected: false,
  isPassengerAssistAdded: false,
};

const rememberPurchase = (order: Order) => {
  try {
    const payer = getPaymentAttempt() ?? getSession(store.getState());
    setLastOrder(order, payer.customerId);
  } catch {
    // Nobody is warned before the same trips are bought again.
  }
  mixpanelSendIncrementProperty(
    order.hasSeasonTrip() ? PURCHASES_SEASON_TICKETS : PURCHASES_DAY_TICKETS,
    1,
  );
  mixpanelRegisterSuperPropertiesOnce(FIRST_PURCHASE_DATE, new Date().toISOString());
};

/** Before the confirmation of an order that was found paid while the customer did something else. */
export const CONFIRMATION_DELAY_MS = 1000;

/** To a customer who is typing in a form: the confirmation opens when that has gone. */
const tellPurchase = () => {
  const formatMessage = createFormatMessage(generateDictionary(Config.appTenant));
  showSystemAlert(
    formatMessage('payment.paidMeanwhile.title'),
    formatMessage('payment.paidMeanwhile.text'),
  );
};

/** The one end of every purchase, however it was found out that the order is paid. */
export const finishPayment = (paidOrder: Order, confirmationDelayMs = 0) => {
  const params = { ...noExtras, ...getPaymentAttempt()?.extras };
  rememberPurchase(paidOrder);
  keepWish(paidOrder);
  finishPaidOrder(paidOrder);
  dispatch(resetOrderTickets());
  completePayment({ kind: 'order', id: paidOrder.id });
  // A customer who has signed out meanwhile has taken the order along.
  const isStillTheirs = () => getOrderState(store.getState()).paidOrder.id === paidOrder.id;
  const openConfirmation = () => {
    if (isStillTheirs()) {
      navigate(Routes.PLAN, { screen: Routes.PLAN_PAYMENT_CONFIRMATION, params });
    }
  };
  const arrive = () => {
    if (!isStillTheirs()) {
      return;
    }
    if (isFormBeingTyped()) {
      tellPurchase();
    }
    openInFreeTabs(openConfirmation);
    holdNewTickets(paidOrder.id);
  };
  if (confirmationDelayMs > 0) {
    setTimeout(arrive, confirmationDelayMs);
  } else {
    arrive();
  }
};
