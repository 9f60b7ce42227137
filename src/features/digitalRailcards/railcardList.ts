import { DRC_STATE } from '@/config/digitalRailcards';
import { isSameId } from '@/model/build';
import { confirmChange } from '@/services/gateway/confirmChange';
import { getSignIn } from '@/services/session/authTokens';
import { getCustomerId } from '@/services/session/sessionSlice';
import { getDeviceInfo } from '@/services/useDeviceInfo';
import { dispatch, store } from '@/store/handle';
import { getCustomerDRCs, getDRC, setCustomerDRCs } from './digitalRailcardsSlice';
import { type CustomerDRC, isOwnedBy } from './railcardRecords';
import { getRailcardsOnPhone, storeRailcardsOnPhone } from './railcardsOnPhone';
import { getCustomerDRC, putDRCDevice } from './requests';

type Railcards = readonly CustomerDRC[];

/** Readings are numbered as they begin: an answer may be overtaken by that of a later one. */
let begun = 0;
let held = 0;
/** Whether the customer is there whose railcards were read last. */
let isHeldFor = () => false;

/** What was put on this phone last. Readings that began before that do not know of it. */
let placed:
  | { readonly id: number; readonly before: number; readonly change: Partial<CustomerDRC> }
  | undefined;

const withPlaced = (railcards: Railcards, reading: number): Railcards => {
  const { id, before = 0, change } = placed ?? {};
  return reading > before
    ? railcards
    : railcards.map((railcard) => (railcard.id === id ? { ...railcard, ...change } : railcard));
};

/** Shows the railcards, and keeps those that this phone holds for when there is no connection. */
const keep = (railcards: Railcards) => {
  dispatch(setCustomerDRCs(railcards));
  // If this fails, the railcards of the last time stay on the phone.
  storeRailcardsOnPhone(railcards).catch(() => {});
};

/** Returns whether the customer has been signed in ever since. */
const noteSignIn = (customerId: unknown) => {
  const signIn = getSignIn();
  return () => signIn === getSignIn() && isSameId(getCustomerId(store.getState()), customerId);
};

/** The phone holds the railcard from then on, also if there is no signal for another reading. */
export const putOnPhone = async (slot: 1 | 2, { id, customerId }: CustomerDRC) => {
  const isStillThere = noteSignIn(customerId);
  const device = await getDeviceInfo();
  const place = `device${slot}` as const;
  await confirmChange(() => putDRCDevice(customerId, id, slot, device), {
    read: () => getCustomerDRC(customerId),
    isDone: (found) => found.some((one) => one.id === id && one[place]?.id === device.id),
    key: ['putDRCDevice', customerId, id, slot, device.id],
  });
  if (isStillThere()) {
    placed = { id, before: begun, change: { [place]: device } };
    keep(withPlaced(getCustomerDRCs(store.getState()).customerDRCs, begun));
  }
};

const isOnNoDevice = ({ state, device1, device2 }: CustomerDRC) =>
  state === DRC_STATE.ACTIVE && !device1 && !device2;

/** Those that the phone has kept, unless a reading answers first. */
const showKept = async (customerId: number, isStillThere: () => boolean) => {
  const before = held;
  const onPhone = await getRailcardsOnPhone(customerId);
  if (held === before && isStillThere()) {
    dispatch(setCustomerDRCs(onPhone));
  }
};

const read = async (customerId: number, isStillThere: () => boolean) => {
  begun += 1;
  const reading = begun;
  const { railcardId } = getDRC(store.getState());
  const railcards = await getCustomerDRC(customerId);
  const own = withPlaced(
    railcards.filter((railcard) => isOwnedBy(railcard, customerId)),
    reading,
  );
  if (reading > held && isStillThere()) {
    held = reading;
    isHeldFor = isStillThere;
    keep(own);
    // There may be no signal when the inspector comes. After a failure, the next reading tries again.
    const bought = own.find(({ id }) => isSameId(id, railcardId));
    if (bought && isOnNoDevice(bought)) {
      putOnPhone(1, bought).catch(() => {});
    }
  }
  return own;
};

/** The reading that began last, while it runs. */
let latest: { readonly isFor: () => boolean; readonly outcome: Promise<Railcards> } | undefined;

/**
 * Reads the customer's railcards into the store and onto the phone, and puts the one just bought on this phone.
 * Of several readings at the same time the last one counts, or the one before if it fails.
 */
export const readRailcards = (customerId: number): Promise<Railcards> => {
  const isStillThere = noteSignIn(customerId);
  const earlier = latest?.isFor() ? latest.outcome : undefined;
  const showOnPhone = () => showKept(customerId, isStillThere).catch(() => {});
  if (getCustomerDRCs(store.getState()).customerDRCs.length === 0) {
    showOnPhone();
  }
  const outcome = read(customerId, isStillThere).catch(async (failure) => {
    const found = await earlier?.catch(() => undefined);
    if (!found && !isHeldFor()) {
      showOnPhone();
    }
    return found ?? Promise.reject(failure);
  });
  const own = { isFor: isStillThere, outcome };
  latest = own;
  const end = () => {
    latest = latest === own ? undefined : latest;
  };
  outcome.then(end, end);
  return outcome;
};
