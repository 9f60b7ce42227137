import { isRecord } from '@/model/build';
import { getLastCustomerId, getOwnerId } from '@/services/session/sessionSlice';
import type { RootState } from '@/store/state';

type Slice = keyof RootState;
type WithSession = Pick<RootState, 'session'>;

type Keeping = 'always' | 'untilNextCustomer' | 'untilSignOut' | 'withOrder';

/**
 * How long the app keeps what a slice holds:
 * - `always`: it is the phone's.
 * - `untilNextCustomer`: a guest goes on with it after a sign-out.
 * - `untilSignOut`: it is the customer's alone.
 * - `withOrder`: the same, but an order that is being paid stays until that has ended.
 *
 * What a guest has chosen goes over to whoever signs in, and a customer whose sign-in has expired finds
 * everything as it was.
 */
const keeping: Readonly<Record<Slice, Keeping>> = {
  dashboard: 'untilNextCustomer',
  messagesWidget: 'untilNextCustomer',
  tflWidget: 'untilNextCustomer',
  routesWidget: 'untilNextCustomer',
  stationsWidget: 'untilNextCustomer',
  unsentPreferences: 'untilNextCustomer',
  device: 'always',
  session: 'always',
  settings: 'always',
  smartcard: 'untilNextCustomer',
  assistedTravel: 'untilSignOut',
  welcome: 'always',
  commonJourneysWidget: 'untilNextCustomer',
  // A sign-out resets passengers and railcards by itself; the stations stay.
  journeyPlanner: 'always',
  order: 'withOrder',
  basket: 'withOrder',
  delayRepayDetails: 'untilSignOut',
  trackMyJourney: 'untilNextCustomer',
  alerts: 'untilNextCustomer',
  easUpdate: 'always',
  digitalRailcards: 'untilSignOut',
  tickets: 'untilSignOut',
  analytics: 'always',
  passengerAssist: 'withOrder',
  liveDepartureBoards: 'untilNextCustomer',
  changeovers: 'untilSignOut',
  paymentInfo: 'untilSignOut',
  orderHistory: 'untilSignOut',
  refunds: 'untilSignOut',
};

const slices = Object.keys(keeping) as Slice[];
const orderSlices = slices.filter((name) => keeping[name] === 'withOrder');

const getOwner = {
  always: () => null,
  untilNextCustomer: getLastCustomerId,
  untilSignOut: getOwnerId,
  withOrder: () => null,
};

/** The slices whose customer has gone between the two states, apart from the order's. */
const findLeft = (before: WithSession, after: WithSession) =>
  slices.filter((name) => {
    const owner = getOwner[keeping[name]](before);
    return owner !== null && owner !== getOwner[keeping[name]](after);
  });

const take = (state: RootState, from: RootState, names: readonly Slice[]): RootState => ({
  ...state,
  ...Object.fromEntries(names.map((name) => [name, from[name]])),
});

/** A guest may begin an order while the app still waits for a customer whose sign-in has expired. */
const getOrderOwner = (before: RootState, { basket, session }: RootState) => {
  const isNew = basket.orderId !== null && basket.orderId !== before.basket.orderId;
  return (isNew ? null : session.orderOwnerId) ?? session.customerId;
};

/** Empties what the former customer has left. */
export const forgetFormerCustomer = (
  before: RootState,
  after: RootState,
  empty: RootState,
): RootState => {
  const { session } = after;
  const owner = getOrderOwner(before, after);
  const isOrderLeft = owner !== null && owner !== getOwnerId(after) && !after.order.isLocked;
  const orderOwnerId = isOrderLeft ? session.customerId : owner;
  const left = before.session === session ? [] : findLeft(before, after);
  const forgotten = isOrderLeft ? [...left, ...orderSlices] : left;
  return forgotten.length === 0 && orderOwnerId === (session.orderOwnerId ?? null)
    ? after
    : { ...take(after, empty, forgotten), session: { ...session, orderOwnerId } };
};

/** The action that ends an operation, with the session in which the operation began. */
interface Answer {
  readonly meta: { readonly askedIn: RootState['session'] };
}

const isAnswer = (action: object): action is Answer =>
  'meta' in action && isRecord(action.meta) && 'askedIn' in action.meta;

/** Keeps an answer to a customer who has gone meanwhile out of what the next one holds. */
export const dropLateAnswer = (before: RootState, after: RootState, action: object) =>
  isAnswer(action) && action.meta.askedIn !== after.session
    ? take(after, before, findLeft({ session: action.meta.askedIn }, after))
    : after;
