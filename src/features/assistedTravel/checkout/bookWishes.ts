import {
  PASSENGER_ASSIST_BOOKING_ERROR,
  PASSENGER_ASSIST_BOOKING_RETRIES,
} from '@/config/assistedTravel';
import { isRefusedForGood } from '@/services/gateway/gatewayError';
import { getSession } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { bookAssistance } from '../booking/bookAssistance';
import { getAssistedBookings } from '../requests';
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
  /** Until help whose answer was lost is among the bookings. */
  shownInList: 2000,
  /** The same after a time-out, when the service may still be booking. */
  shownAfterTimeout: 10_000,
  /** Until the next try, while it is unknown whether help is booked. */
  retry: 30_000,
};

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** What may be booked already: nothing before the first try. Rejects if that is unknown. */
const readBookings = async ({ customerId, sentAt, openUntil = 0 }: AssistanceWish) => {
  if (sentAt === undefined) {
    return [];
  }
  const shownAt = Math.max(openUntil, sentAt + assistanceTimes.shownInList);
  // The phone's clock may have been put back since.
  await wait(Math.min(shownAt - Date.now(), assistanceTimes.shownAfterTimeout));
  return getAssistedBookings(customerId).catch((failure) =>
    isRefusedForGood(failure) ? [] : Promise.reject(failure),
  );
};

/** Asks for the help. Returns the wish as it is then, with the journeys that the back end has not accepted. */
const send = async (wish: AssistanceWish): Promise<AssistanceWish> => {
  const { orderId, journeys } = wish;
  const note = async (update: Partial<AssistanceWish>) => {
    await updateWish(orderId, update);
    return { ...wish, ...update };
  };
  await note({ sentAt: Date.now() });
  const email = getSession(store.getState()).email ?? '';
  const asked = await dispatch(bookAssistance({ ...wish, email }));
  if (!bookAssistance.fulfilled.match(asked)) {
    throw new Error('It is unknown whether assistance was booked.');
  }
  const { payload, meta } = asked;
  const isAnswered = payload !== null && payload !== PASSENGER_ASSIST_BOOKING_ERROR;
  const now = Date.now();
  return note({
    journeys: isAnswered ? journeys.filter((_, index) => payload[index] === null) : journeys,
    sentAt: now,
    openUntil: meta.hasTimedOut ? now + assistanceTimes.shownAfterTimeout : undefined,
  });
};

const book = async (wish: AssistanceWish): Promise<BookingOutcome> => {
  const { orderId, customerId, customA11yProfile } = wish;
  let current = wish;
  for (let tries = 0; ; tries += 1) {
    const journeys = findUnbooked(current.journeys, await readBookings(current), customA11yProfile);
    if (getSession(store.getState()).customerId !== customerId) {
      return 'unknown';
    }
    if (journeys.length > 0 && tries > PASSENGER_ASSIST_BOOKING_RETRIES) {
      await updateWish(orderId, { hasFailed: true });
      return 'failed';
    }
    if (journeys.length > 0) {
      current = await send({ ...current, journeys });
    }
    if (journeys.length === 0 || current.journeys.length === 0) {
      await forgetWish(orderId);
      return 'booked';
    }
  }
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
