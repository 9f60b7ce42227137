import {
  PASSENGER_ASSIST_BOOKING_ERROR,
  PASSENGER_ASSIST_BOOKING_RETRIES,
} from '@/config/assistedTravel';
import { getOrder } from '@/features/order/requests';
import { getSession } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { bookAssistance } from '../booking/bookAssistance';
import { type AssistanceWish, forgetWish, getWishes, updateWish } from './assistanceWishes';
import { findUnbooked } from './findUnbooked';

/**
 * - `none`: no help was asked for with this order, or the customer knows already what became of it.
 * - `booked`: all of it is booked.
 * - `failed`: it is certain that some of it is not booked.
 * - `unknown`: it will be asked for again.
 */
export type BookingOutcome = 'none' | 'booked' | 'failed' | 'unknown';

/** In milliseconds; tests may change them. */
export const assistanceTimes = {
  /** How long it takes until an order shows that help is booked with it. */
  shownInOrder: 2000,
  /** Until the next try, while it is unknown whether help is booked. */
  retry: 30_000,
};

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** What the order does not show as booked. Rejects if it cannot be read. */
const readUnbooked = async ({ orderId, deviceToken, journeys, sentAt = 0 }: AssistanceWish) => {
  await wait(Math.max(0, sentAt + assistanceTimes.shownInOrder - Date.now()));
  const order = await getOrder(orderId, deviceToken);
  if (!order.id) {
    throw new Error('The answer holds no order.');
  }
  return findUnbooked(order, journeys);
};

const send = async (wish: AssistanceWish, journeys: AssistanceWish['journeys']) => {
  const sentAt = Date.now();
  await updateWish(wish.orderId, { journeys, sentAt });
  const { email } = getSession(store.getState());
  const { orderId, customerId, customA11yProfile, contactPreferences } = wish;
  const result = await dispatch(
    bookAssistance({
      orderId,
      customerId,
      email: email ?? '',
      journeys,
      customA11yProfile,
      contactPreferences,
    }),
  ).unwrap();
  const left =
    result === null || result === PASSENGER_ASSIST_BOOKING_ERROR
      ? journeys
      : journeys.filter((_, index) => !result[index]);
  return { ...wish, journeys: left, sentAt };
};

const book = async (kept: AssistanceWish): Promise<BookingOutcome> => {
  const isCustomerHere = () => getSession(store.getState()).customerId === kept.customerId;
  let wish = kept;
  for (let tries = 0; wish.journeys.length > 0; tries += 1) {
    // A lost answer must not lead to a second booking, so the order is always asked first.
    const unbooked = await readUnbooked(wish);
    if (!isCustomerHere()) {
      return 'unknown';
    }
    if (unbooked.length === 0) {
      break;
    }
    if (tries > PASSENGER_ASSIST_BOOKING_RETRIES) {
      await updateWish(wish.orderId, { hasFailed: true });
      return 'failed';
    }
    wish = await send(wish, unbooked);
  }
  await forgetWish(wish.orderId);
  return 'booked';
};

const running = new Map<string, Promise<BookingOutcome>>();

const bookOnce = (wish: AssistanceWish) => {
  const { orderId, hasFailed } = wish;
  if (hasFailed) {
    return 'failed';
  }
  const booking =
    running.get(orderId) ??
    book(wish)
      .catch((): BookingOutcome => 'unknown')
      .finally(() => running.delete(orderId));
  running.set(orderId, booking);
  return booking;
};

/** Books the help that the customer still waits for. Never rejects. */
export const bookWishes = async (customerId: number | null) => {
  const wishes = await getWishes(customerId).catch(() => []);
  return Promise.all(
    wishes.map(async (wish) => ({ orderId: wish.orderId, outcome: await bookOnce(wish) })),
  );
};

/** The same for one order; whoever asks while it is being booked gets the same answer. */
export const bookWishOf = async (orderId: string): Promise<BookingOutcome> => {
  const { customerId } = getSession(store.getState());
  const wishes = customerId ? await getWishes(customerId).catch(() => []) : [];
  const wish = wishes.find((one) => one.orderId === orderId);
  return wish ? bookOnce(wish) : 'none';
};
