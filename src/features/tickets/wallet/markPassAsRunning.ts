import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';

/** A pass lasts until the trains of its day have arrived. */
const getPassEnd = (now: ServiceTime) => `${now.plus({ days: 1 }).formatDate()}T04:29:00`;

/** What the back end will make of the ticket once it hears that a pass was activated now. */
export const markPassAsRunning = (qorb: QorbRecord): QorbRecord => {
  const now = ServiceTime.now();
  return {
    ...qorb,
    usedPasses: (qorb.usedPasses ?? 0) + 1,
    flexiValidToDate: getPassEnd(now),
    flexiActivations: [...(qorb.flexiActivations ?? []), { validFromDate: now.formatISOForAPI() }],
  };
};
