import { isSameId } from '@/model/build';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';
import { withTimeout } from '@/platform/withTimeout';
import { confirmChange } from '@/services/gateway/confirmChange';
import { isRefused } from '@/services/gateway/gatewayError';
import { dispatch } from '@/store/handle';
import { isFlexiPassRunning } from '../qorbOrder';
import { readQorbs } from '../readQorbs';
import { putQorbFlexiActivate } from '../requests';

const LONGEST_LOOK_MS = 5000;

/**
 * Starts the next pass of a flexi ticket. Resolves with whether that was not refused. Whoever stands at a gate does
 * not wait until a lost answer is cleared up; but the next try looks first, or it could use up a second pass.
 */
export const activatePass = (customerId: number, ticketId: QorbRecord['id']) =>
  new Promise<boolean>((resolve) => {
    const send = () =>
      putQorbFlexiActivate({ customerId, ticketId }).catch((failure) => {
        if (!isRefused(failure)) {
          resolve(true);
        }
        throw failure;
      });
    confirmChange(send, {
      read: () => withTimeout(dispatch(readQorbs(customerId)), LONGEST_LOOK_MS),
      isDone: (qorbs) =>
        qorbs.some((qorb) => isSameId(qorb.id, ticketId) && isFlexiPassRunning(qorb)),
      // Yesterday's try says nothing about the pass for today.
      key: ['activatePass', customerId, ticketId, ServiceTime.now().formatDate()],
    }).then(
      () => resolve(true),
      (failure) => resolve(!isRefused(failure)),
    );
  });
