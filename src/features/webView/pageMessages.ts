/*
 * Turns the text a web page posts into an action in the app. The text is parsed, its event name is
 * looked up in a table, and the reaction found there gets the receiver and the message's data.
 * Reactions change the session, forget the order, navigate or call back into the screen. Errors
 * end in the handler, so its caller need not catch anything.
 */
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { Routes } from '@/config/routes';
import { LogoutId } from '@/config/session';
import type { AdditionFailure } from '@/features/order/additionFailure';
import { forgetOrder } from '@/features/order/openOrder';
import { type BackEndRecord, isRecord } from '@/model/build';
import { checkInternetReachability } from '@/services/gateway/reachability';
import { navigate } from '@/services/navigation';
import { logoutRefused } from '@/services/session/logout';
import { getCustomerId } from '@/services/session/sessionSlice';
import { checkAuthTokensValidity } from '@/services/session/tokenChecks';
import { refreshAuthCookies } from '@/services/session/tokens';
import type { useAnalytics } from '@/services/telemetry/useAnalytics';
import { getCookieUrl } from '@/services/webView/cookies';
import { syncAppFromCookie } from '@/services/webView/syncAppFromCookie';
import { dispatch, store } from '@/store/handle';
import { reorderTrip } from './reorderTrip';

export interface PageMessageReceiver {
  readonly url: string;
  readonly analytics: Pick<ReturnType<typeof useAnalytics>, 'sendEvent'>;
  /** Called when the page already knows the new sign-in. */
  readonly onAuthRefreshed: () => void;
  /** Called when a trip could not be bought again. */
  readonly onOrderFailed: (failure: AdditionFailure) => void;
  /**
   * Not called for a message without data.
   */
  readonly onNavPostMessage?: (data: unknown) => void;
  readonly onRatingTriggered?: () => void;
}

type Reaction = (receiver: PageMessageReceiver, data: unknown) => unknown;

/** Signs a page in again if it has lost its sign-in, unless the customer's session has ended. */
const endOrRestoreSignIn = async () => {
  // Without a connection nobody can say whether the session is still valid, so the customer stays
  // signed in.
  if (!(await checkInternetReachability())) {
    return;
  }
  // Read before the token check, so that the check and a sign-out after it concern the same
  // customer, even if the session changes meanwhile.
  const customerId = getCustomerId(store.getState());
  if (await checkAuthTokensValidity(customerId)) {
    await refreshAuthCookies();
  } else {
    await dispatch(logoutRefused(customerId, { logoutId: LogoutId.WEB_VIEW }));
  }
};

const startAgain = () => {
  forgetOrder();
  navigate(Routes.PLAN, {
    screen: Routes.PLAN_JOURNEY_PLANNER,
    params: { hasOrderReset: true },
  });
};

/**
 * A Map takes whatever the page sends as its key and has no inherited entries, so an unknown or
 * missing event simply finds no reaction.
 */
const reactions = new Map<unknown, Reaction>([
  [
    'auth-refreshed',
    ({ url, onAuthRefreshed }) => {
      // Must come before the app takes over the cookies. Once the session changes, the screen
      // decides whether to reload the page, and it needs the mark by then.
      onAuthRefreshed();
      return syncAppFromCookie(getCookieUrl(url), dispatch);
    },
  ],
  ['auth-logout', endOrRestoreSignIn],
  ['basket-cleared', startAgain],
  ['order-expired', startAgain],
  ['order-load-error', startAgain],
  ['jp-displayed', () => navigate(Routes.PLAN, { screen: Routes.PLAN_JOURNEY_PLANNER })],
  ['navbar', ({ onNavPostMessage }, data) => data && onNavPostMessage?.(data)],
  [
    'rate-app',
    ({ analytics, onRatingTriggered }) => {
      analytics.sendEvent(AnalyticsContentTypes.TICKET_SALES, EventsAnalytics.SUCCESS);
      onRatingTriggered?.();
    },
  ],
  ['re-order', ({ onOrderFailed }, data) => isRecord(data) && reorderTrip(data, onOrderFailed)],
]);

/**
 * Valid JSON that is no record, such as a bare number, becomes an empty record and so has no
 * event. Broken JSON throws, which the caller catches.
 */
const readMessage = (text: string): BackEndRecord => {
  const message: unknown = JSON.parse(text);
  return isRecord(message) ? message : {};
};

/** Handles a message from one of the operator's pages. Only a failed order is shown. */
export const handlePageMessage = async (text: string, receiver: PageMessageReceiver) => {
  try {
    const { event, data } = readMessage(text);
    // Awaited so that a reaction which fails later also ends in the catch below.
    await reactions.get(event)?.(receiver, data);
  } catch {
    // The page can ask again.
  }
};
