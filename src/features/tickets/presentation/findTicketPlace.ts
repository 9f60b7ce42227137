import { QorbStatus } from '@/config/qorbs';
import { isSameId } from '@/model/build';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { getDeviceUniqueId } from '@/platform/installation';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import { dispatch } from '@/store/handle';
import { readQorbs } from '../readQorbs';

type TicketPlace = 'onThisPhone' | 'onAnotherPhone' | 'nowhere' | 'unknown' | 'notConnected';

const over: readonly unknown[] = [
  QorbStatus.REFUNDED,
  QorbStatus.REPLACED,
  QorbStatus.CHANGED_OVER,
];

/** Whether the list of tickets says that this one was given up, for money or for another ticket. */
export const isTicketOver = (ticket?: QorbRecord) => over.includes(ticket?.status);

/** Asks the back end which phone holds a ticket. Never rejects. */
export const findTicketPlace = async (
  ticketId: QorbRecord['id'],
  customerId: string | number,
): Promise<TicketPlace> => {
  try {
    const deviceId = await getDeviceUniqueId();
    const tickets = await dispatch(readQorbs(customerId));
    const held = tickets.find(({ id }) => isSameId(id, ticketId));
    if (!held) {
      return 'unknown';
    }
    if (isTicketOver(held)) {
      return 'nowhere';
    }
    return held.assignedDeviceId === deviceId ? 'onThisPhone' : 'onAnotherPhone';
  } catch (error) {
    return isApiGatewayError(error) && !error.response ? 'notConnected' : 'unknown';
  }
};
