import { SecuredItem } from '@/config/storageKeys';
import { getBasket } from '@/features/order/basketSlice';
import type { Order } from '@/model/order/Order';
import { secureStore } from '@/platform/storage/secureStore';
import { getOwnerId } from '@/services/session/sessionSlice';
import { createQueue } from '@/services/tasks/createQueue';
import { dispatch, store } from '@/store/handle';
import type { WantedAssistance } from '../booking/bookAssistance';
import { readEnteredProfile } from './enteredProfile';
import { isStillAhead } from './findUnbooked';
import {
  getContactPreferences,
  getCustomA11yProfile,
  getIsBookingAssistance,
  getSelectedJourneys,
  getShouldUseA11yProfile,
  resetPassengerAssist,
} from './passengerAssistSlice';
import { filterSelectedJourneys, getInitialJourneySelection } from './selectedJourneys';
import { getOrderServices } from './useOrderServices';

/**
 * The help that a customer has asked for with an order that is paid. It is kept until the customer knows
 * whether it is booked, also when the app is closed or the customer signs out meanwhile.
 */
export interface AssistanceWish
  extends Pick<WantedAssistance, 'customA11yProfile' | 'journeys' | 'contactPreferences'> {
  readonly orderId: string;
  readonly customerId: number;
  /** When a booking was last asked for, in milliseconds. */
  readonly sentAt?: number;
  /** After a time-out: until when the service may still be booking, in milliseconds. */
  readonly openUntil?: number;
  /** Whether the customer has been told that the help is not booked yet. */
  readonly isDelayKnown?: boolean;
  /** Set once it is certain that the help is not booked. */
  readonly hasFailed?: boolean;
}

const hasTrainAhead = ({ journeys }: AssistanceWish) =>
  journeys.some(
    ({ outboundJourney, returnJourney }) =>
      isStillAhead(outboundJourney) || isStillAhead(returnJourney),
  );

const read = async (): Promise<readonly AssistanceWish[]> => {
  const text = await secureStore.getItem(SecuredItem.ASSISTANCE_WISHES);
  return text ? JSON.parse(text).filter(hasTrainAhead) : [];
};

const write = (wishes: readonly AssistanceWish[]) =>
  wishes.length > 0
    ? secureStore.setItem(SecuredItem.ASSISTANCE_WISHES, JSON.stringify(wishes))
    : secureStore.removeItem(SecuredItem.ASSISTANCE_WISHES);

const inTurn = createQueue();

/** One change after the other, or two of them would lose a wish. */
const change = (
  alter: (
    wishes: readonly AssistanceWish[],
  ) => readonly AssistanceWish[] | Promise<readonly AssistanceWish[]>,
) => inTurn(async () => write(await alter(await read())));

/** Also removes, for good, what is over. */
export const getWishes = async (customerId: number | null) => {
  await change((wishes) => wishes);
  return (await read()).filter((wish) => wish.customerId === customerId);
};

/** Does nothing if the wish is no longer kept. */
export const updateWish = (orderId: string, update: Partial<AssistanceWish>) =>
  change((wishes) =>
    wishes.map((wish) => (wish.orderId === orderId ? { ...wish, ...update } : wish)),
  );

/** Whether that the help is not booked yet is news to the customer: once, although several looks may end together. */
export const noteDelay = async (orderId: string) => {
  let isNews = false;
  await change((wishes) =>
    wishes.map((wish) => {
      if (wish.orderId !== orderId || wish.isDelayKnown) {
        return wish;
      }
      isNews = true;
      return { ...wish, isDelayKnown: true };
    }),
  );
  return isNews;
};

export const forgetWish = (orderId: string) =>
  change((wishes) => wishes.filter((wish) => wish.orderId !== orderId));

/**
 * Call it as soon as an order is paid, before the basket is emptied. From then on the choices of the checkout are
 * free for the next order.
 */
export const keepWish = ({ id: orderId, trips }: Order) => {
  const state = store.getState();
  const customerId = state.session.orderOwnerId ?? getOwnerId(state);
  // The ids have changed since if seats were requested, and trips may have left the order.
  const journeys = filterSelectedJourneys(
    getInitialJourneySelection(getSelectedJourneys(state)),
    getOrderServices(getBasket(state).services, trips),
  );
  if (!getIsBookingAssistance(state) || journeys.length === 0 || !customerId) {
    return;
  }
  const contactPreferences = getContactPreferences(state);
  const wish = { orderId, customerId, journeys, contactPreferences };
  const entered = getShouldUseA11yProfile(state)
    ? null
    : (getCustomA11yProfile(state) ?? readEnteredProfile(customerId).catch(() => null));
  dispatch(resetPassengerAssist());
  change(async (wishes) => [
    ...wishes.filter((other) => other.orderId !== orderId),
    { ...wish, customA11yProfile: await entered },
  ]).catch(() => {});
};
