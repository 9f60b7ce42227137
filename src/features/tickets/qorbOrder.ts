import { QorbStatus } from '@/config/qorbs';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';

/** Whether a pass of a flexi ticket is running. */
export const isFlexiPassRunning = ({ flexiValidToDate }: Pick<QorbRecord, 'flexiValidToDate'>) =>
  Boolean(flexiValidToDate) && new ServiceTime(flexiValidToDate) > ServiceTime.now();

/** Whether the customer can travel on the ticket, if need be after activating a pass. */
export const isQorbUsable = (qorb: QorbRecord) => {
  const { status, isFlexi, usedPasses = 0, totalPasses = 0 } = qorb;
  return (
    status === QorbStatus.ACTIVE &&
    (!isFlexi ||
      usedPasses < totalPasses ||
      (usedPasses === totalPasses && isFlexiPassRunning(qorb)))
  );
};

/** Where a ticket stands in the list: usable, in another state, refunded, used up, expired. */
const getGroup = (qorb: QorbRecord) => {
  switch (qorb.status) {
    case QorbStatus.ACTIVE:
      return isQorbUsable(qorb) ? 0 : 3;
    case QorbStatus.REFUNDED:
      return 2;
    case QorbStatus.EXPIRED:
      return 4;
    default:
      return 1;
  }
};

/** The tickets to show, the most useful first and then by their first day. */
export const orderQorbs = (qorbs: readonly QorbRecord[]): readonly QorbRecord[] =>
  qorbs
    .filter(({ status }) => status !== QorbStatus.REPLACED)
    .map((qorb) => ({
      qorb,
      group: getGroup(qorb),
      start: new ServiceTime(qorb.validFromDate).getTimestamp(),
    }))
    .sort((a, b) => a.group - b.group || a.start - b.start)
    .map(({ qorb }) => qorb);
