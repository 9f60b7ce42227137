import type { QorbsEventType } from '@/config/qorbs';
import { StoredItem } from '@/config/storageKeys';
import { plainStore } from '@/platform/storage/plainStore';
import { apiGateway } from '@/services/gateway/apiGateway';
import { isOwn } from './storedCoupons';
import { createStoredList } from './storedList';

type Identity = string | number;

/** What happened to a coupon, for the back end. */
export interface CouponEvent {
  /** Missing when no coupon could be made. */
  readonly couponId?: Identity;
  readonly event: QorbsEventType;
  readonly createdDate: string;
}

interface TicketEvents {
  readonly customerId: Identity;
  readonly ticketId: Identity;
  readonly events: readonly CouponEvent[];
}

type QueuedEvent = CouponEvent & Omit<TicketEvents, 'events'>;

/** Oldest first. Each event waits until its customer is signed in. */
export const queuedEvents = createStoredList<QueuedEvent>(plainStore, StoredItem.QORBS_EVENTS);

export const putQorbEvent = async ({
  customerId,
  ticketId,
  events,
}: TicketEvents): Promise<unknown> => {
  const customer = encodeURIComponent(customerId);
  const { data } = await apiGateway.put(
    `/qorbs/${customer}/ticket/${encodeURIComponent(ticketId)}/event`,
    events,
  );
  return data.result;
};

/** Stores events for the next `delayedSendingQorbsEvents`. */
export const addEventToDelayedSending = async (
  events: readonly CouponEvent[],
  ticketId: Identity,
  customerId: Identity,
) => {
  await queuedEvents.change((queue) => [
    ...queue,
    ...events.map((event) => ({ ...event, customerId, ticketId })),
  ]);
};

/** Sends the events now or, if that fails, later. Never rejects. */
export const sendQorbsEvent = async (
  events: readonly CouponEvent[],
  ticketId: Identity,
  customerId: Identity,
) => {
  try {
    await putQorbEvent({ customerId, ticketId, events });
  } catch {
    await addEventToDelayedSending(events, ticketId, customerId);
  }
};

/** Equal for events that were queued twice. */
const identify = ({ event, createdDate, customerId, ticketId, couponId = '' }: QueuedEvent) =>
  JSON.stringify([event, createdDate, customerId, ticketId, couponId].map(String));

const resend = async () => {
  const queue = await queuedEvents.read();
  const different = new Map(queue.map((event) => [identify(event), event]));
  const sent = new Set<string>();
  for (const [id, event] of different) {
    if (!(await isOwn())(event)) {
      continue;
    }
    try {
      const { customerId, ticketId } = event;
      await putQorbEvent({ customerId, ticketId, events: [event] });
      sent.add(id);
    } catch {
      // The event stays in the list for the next attempt.
    }
  }
  await queuedEvents.change((waiting) =>
    sent.size > 0 ? waiting.filter((event) => !sent.has(identify(event))) : waiting,
  );
};

let resending: Promise<void> | undefined;

/** Sends the customer's stored events one by one. Never rejects. */
export const delayedSendingQorbsEvents = () => {
  resending ??= resend().finally(() => {
    resending = undefined;
  });
  return resending;
};
