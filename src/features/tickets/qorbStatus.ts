import { QorbExpireStatus, QorbStatus } from '@/config/qorbs';
import { JPResultsType } from '@/config/seasonTickets';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { ServiceTime } from '@/model/ServiceTime';
import { getQorbType } from './getQorbType';

/** With fractions; negative once the time has passed. */
const getDaysUntil = (time: QorbRecord['validToDate']) =>
  new ServiceTime(time).diff(ServiceTime.now(), 'days').days;

const DELAY_REPAY_DAYS = 28;

/** By type, the days before its end from which a ticket counts as ending soon. */
const lastDays: Readonly<Partial<Record<JPResultsType, number>>> = {
  [JPResultsType.WS]: 2,
  [JPResultsType.MS]: 3,
  [JPResultsType.CS]: 3,
  [JPResultsType.AS]: 7,
  [JPResultsType.RS]: 2,
};

/** A flexi season ends soon when one pass is left. */
export const isQorbExpiringSoon = (qorb: QorbRecord) => {
  const { validToDate, totalPasses, usedPasses } = qorb;
  const daysLeft = validToDate ? getDaysUntil(validToDate) : 0;
  if (daysLeft <= 0) {
    return false;
  }
  const type = getQorbType(qorb);
  return type === JPResultsType.FS
    ? Boolean(totalPasses && usedPasses) && Number(totalPasses) - Number(usedPasses) === 1
    : daysLeft <= (lastDays[type] ?? 0);
};

/** What the ticket's badge says. */
export const getQorbExpireStatus = (
  qorb: QorbRecord,
  isFlexiActivated: boolean,
): QorbExpireStatus => {
  const { status, changeoverOldTicketId, validFromDate, totalPasses, usedPasses } = qorb;
  if (status === QorbStatus.EXPIRED) {
    return QorbExpireStatus.EXPIRED;
  }
  if (status === QorbStatus.CHANGED_OVER || changeoverOldTicketId) {
    return QorbExpireStatus.AMENDED;
  }
  if (status === QorbStatus.REFUNDED) {
    return QorbExpireStatus.REFUNDED;
  }
  if (isQorbExpiringSoon(qorb)) {
    return QorbExpireStatus.EXPIRING_SOON;
  }
  if (validFromDate && getDaysUntil(validFromDate) > 0) {
    return QorbExpireStatus.NOT_READY;
  }
  const areAllPassesUsed = Boolean(totalPasses) && totalPasses === usedPasses;
  return getQorbType(qorb) === JPResultsType.FS && areAllPassesUsed && !isFlexiActivated
    ? QorbExpireStatus.ALL_FLEXI_PASSES_USED
    : QorbExpireStatus.ACTIVE;
};

/** Claims are possible for some weeks after the ticket's end. */
export const isQorbDelayRepayAvailable = ({ validToDate }: Pick<QorbRecord, 'validToDate'>) =>
  Boolean(validToDate) && getDaysUntil(validToDate) > -DELAY_REPAY_DAYS;
