import type { QorbsEventType } from '@/config/qorbs';
import { StoredItem } from '@/config/storageKeys';
import { apiGateway } from '@/services/gateway/apiGateway';
import { getItem, setItem } from '@/services/storage';

type Identity = string | number;

/** A coupon event to report to the back end. */
export interface CouponEvent {
  readonly couponId?: Identity;
  readonly event: QorbsEventType;
  readonly createdDate: string;
}

interface QueuedEvent extends CouponEvent {
  readonly customerId: Identity;
  readonly ticketId: Identity;
}

/** Returns the stored list, or an empty one if it cannot be read. */
export const readList = async <Item>(key: StoredItem): Promise<readonly Item[]> => {
  try {
    const list: unknown = JSON.parse((await getItem(key)) ?? '[]');
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
};

export const putQorbEvent = async (
  customerId: Identity,
  ticketId: Identity,
  events: readonly CouponEvent[],
): Promise<unknown> => {
  const customer = encodeURIComponent(customerId);
  const { data } = await apiGateway.put(
    `/qorbs/${customer}/ticket/${encodeURIComponent(ticketId)}/event`,
    events,
  );
  return data.result;
};

/** Changes run one after the other, so that none is lost. */
let lastChange = Promise.resolve();
const changeQueue = (edit: (queue: readonly QueuedEvent[]) => readonly QueuedEvent[]) => {
  lastChange = lastChange.then(async () => {
    const queue = await readList<QueuedEvent>(StoredItem.QORBS_EVENTS);
    await setItem(StoredItem.QORBS_EVENTS, JSON.stringify(edit(queue)));
  });
  return lastChange;
};

/** Stores events for the next `delayedSendingQorbsEvents`. */
export const addEventToDelayedSending = (
  events: readonly CouponEvent[],
  ticketId: Identity,
  customerId: Identity,
) =>
  changeQueue((queue) => [
    ...queue,
    ...events.map((event) => ({ ...event, customerId, ticketId })),
  ]);

export const sendQorbsEvent = async (
  events: readonly CouponEvent[],
  ticketId: Identity,
  customerId: Identity,
) => {
  try {
    await putQorbEvent(customerId, ticketId, events);
  } catch {
    await addEventToDelayedSending(events, ticketId, customerId);
  }
};

const identify = ({ createdDate, customerId, ticketId, couponId = '' }: QueuedEvent) =>
  JSON.stringify([createdDate, customerId, ticketId, couponId].map(String));

const resend = async () => {
  const queue = await readList<QueuedEvent>(StoredItem.QORBS_EVENTS);
  const sent = new Set<string>();
  for (const event of queue) {
    const id = identify(event);
    if (!sent.has(id)) {
      try {
        await putQorbEvent(event.customerId, event.ticketId, [event]);
        sent.add(id);
      } catch {
        // The event stays in the list for the next attempt.
      }
    }
  }
  if (sent.size > 0) {
    await changeQueue((waiting) => waiting.filter((event) => !sent.has(identify(event))));
  }
};

let resending: Promise<void> | undefined;

/** Sends the stored events one by one. Never rejects. */
export const delayedSendingQorbsEvents = () => {
  resending ??= resend().finally(() => {
    resending = undefined;
  });
  return resending;
};
