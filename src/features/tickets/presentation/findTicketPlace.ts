import { DAYS_QORBS_VISIBLE } from '@/config/qorbs';
import { isSameId } from '@/model/build';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';
import { getDeviceUniqueId } from '@/platform/installation';
import { isApiGatewayError } from '@/services/gateway/gatewayError';
import { getQorbs } from '../requests';

type TicketPlace = 'onThisPhone' | 'onAnotherPhone' | 'unknown' | 'notConnected';

/** Asks the back end which phone holds a ticket. Never rejects. */
export const findTicketPlace = async (
  ticketId: QorbRecord['id'],
  customerId: string | number,
): Promise<TicketPlace> => {
  const oldest = ServiceTime.now().minus({ days: DAYS_QORBS_VISIBLE });
  try {
    const deviceId = await getDeviceUniqueId();
    const tickets = await getQorbs(customerId, { validToGreater: oldest.formatDate() });
    const held = tickets.find(({ id }) => isSameId(id, ticketId));
    if (!held) {
      return 'unknown';
    }
    return held.assignedDeviceId === deviceId ? 'onThisPhone' : 'onAnotherPhone';
  } catch (error) {
    return isApiGatewayError(error) && !error.response ? 'notConnected' : 'unknown';
  }
};
