import { AnalyticsContentTypes } from '@/config/analyticsNames';
import { analytics } from '@/platform/vendors/analytics';
import { attribution } from '@/platform/vendors/attribution';
import {
  sendBranchAddToCartEvent,
  sendBranchCustomEvent,
  sendBranchLoginEvent,
  sendBranchPurchaseEvent,
  sendBranchRegisterEvent,
  sendBranchSearchEvent,
} from './attributionEvents';
import { sendIfAllowed, sendQuietly } from './sending';
import {
  logFBEventAddTicketToBasket,
  logFBEventJourneySearch,
  logFBEventOrderPurchase,
} from './socialNetworkEvents';
import {
  isAnalyticsAllowed,
  isTrackingAllowed,
  setIsFacebookTrackingAllowed,
  setIsFirebaseTrackingAllowed,
  setIsTrackingAllowed,
} from './trackingSwitches';

export const sendCustomEvent = (name: string, parameters: object) =>
  sendIfAllowed(() => analytics.logEvent(name, parameters));

export const sendEvent = (contentType: string, event: string, value: unknown = null) =>
  sendCustomEvent('event_log', { contentType, event, newValue: value });

const sendRatingAndReviewEvent = (event: string, value: unknown = null) =>
  sendEvent(AnalyticsContentTypes.RATING_AND_REVIEW, event, value);

/** The payload is undefined if it could not be built; nothing is sent then. */
const ecommerceSender = (event: string) => async (payload: object | undefined) => {
  if (payload) {
    await sendQuietly(() => analytics.logEvent(event, payload));
  }
};

export const sendAddToCart = ecommerceSender('add_to_cart');
export const sendBeginCheckout = ecommerceSender('begin_checkout');
export const sendAddPaymentInfo = ecommerceSender('add_payment_info');
export const sendPurchase = ecommerceSender('purchase');

/** Sets the user of attribution and analytics, or null for a guest. */
export const setUserId = (customerId: number | string | null = null) =>
  sendQuietly(async () => {
    const id = customerId === null ? null : `${customerId}`;
    attribution.setRequestMetadata('$firebase_user_id', id ?? '');
    await (id === null ? attribution.logOut() : attribution.setIdentity(id));
    await analytics.setUserId(id);
  });

interface NavigationContainer {
  readonly getCurrentRoute: () => { readonly name: string } | undefined;
}

/** Reports the current screen, unless it is the one reported last. */
export const sendScreenChange = async (
  navigation: NavigationContainer,
  lastScreen: { current?: string | null },
) => {
  const name = isAnalyticsAllowed() && navigation.getCurrentRoute()?.name;
  if (name && name !== lastScreen.current) {
    lastScreen.current = name;
    await sendQuietly(() =>
      analytics.logEvent('screen_view', { screen_name: name, screen_class: name }),
    );
  }
};

const operations = {
  sendEvent,
  sendRatingAndReviewEvent,
  sendCustomEvent,
  sendAddToCart,
  sendBeginCheckout,
  sendAddShippingInfo: ecommerceSender('add_shipping_info'),
  sendAddPaymentInfo,
  sendPurchase,
  sendDrcAddToCart: sendAddToCart,
  sendDrcRemoveFromCart: ecommerceSender('remove_from_cart'),
  sendDrcBeginCheckout: sendBeginCheckout,
  sendDrcPurchase: sendPurchase,
  setUserId,
  sendScreenChange,
  sendBranchCustomEvent,
  sendBranchLoginEvent,
  sendBranchRegisterEvent,
  sendBranchSearchEvent,
  sendBranchAddToCartEvent,
  sendBranchPurchaseEvent,
  logFBEventJourneySearch,
  logFBEventAddTicketToBasket,
  logFBEventOrderPurchase,
  isTrackingAllowed,
  setIsTrackingAllowed,
  setIsFacebookTrackingAllowed,
  setIsFirebaseTrackingAllowed,
} as const;

/** Sends all analytics events. Code outside components imports the functions directly. */
export const useAnalytics = () => operations;
