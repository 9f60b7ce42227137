import { QorbExpireStatus, QorbStatus } from '@/config/qorbs';
import { JPResultsType } from '@/config/seasonTickets';
import type { QorbRecord } from '@/model/order/QorbRecord';
import type { useQorbsDetails } from '../useQorbsDetails';

type Rules = Pick<
  ReturnType<typeof useQorbsDetails>,
  'ticketTypeName' | 'qorbExpireStatus' | 'isFlexiActivated' | 'isDelayRepayAvailable'
>;

export const isFlexiSeason = ({ ticketTypeName }: Pick<Rules, 'ticketTypeName'>) =>
  ticketTypeName === JPResultsType.FS;

const isCurrent = ({ qorbExpireStatus }: Pick<Rules, 'qorbExpireStatus'>) =>
  qorbExpireStatus === QorbExpireStatus.ACTIVE || qorbExpireStatus === QorbExpireStatus.NOT_READY;

/** What the card's main button does. */
export type QorbAction = 'download' | 'activate' | 'show' | 'reorder';

/** A ticket that this phone does not hold has to be downloaded before anything else. */
export const getQorbAction = (
  { status }: Pick<QorbRecord, 'status'>,
  rules: Omit<Rules, 'isDelayRepayAvailable'>,
  isOnThisPhone: boolean,
): QorbAction | undefined => {
  if (status !== QorbStatus.ACTIVE) {
    return isCurrent(rules) ? undefined : 'reorder';
  }
  if (rules.qorbExpireStatus === QorbExpireStatus.ALL_FLEXI_PASSES_USED) {
    return undefined;
  }
  if (!isOnThisPhone) {
    return 'download';
  }
  return isFlexiSeason(rules) && !rules.isFlexiActivated ? 'activate' : 'show';
};

export type QorbOption =
  | 'orderDetails'
  | 'refund'
  | 'delayRepay'
  | 'delayRepayCoupons'
  | 'reorder'
  | 'changeover'
  | 'activatedPasses';

/** What the card offers below its main button, in the order shown. */
export const getQorbOptions = (
  { status, canBeChangedOver = false }: Pick<QorbRecord, 'status' | 'canBeChangedOver'>,
  rules: Omit<Rules, 'isFlexiActivated'>,
  isChangeoverEnabled: boolean,
): readonly QorbOption[] => {
  const offers: readonly [QorbOption, boolean][] = [
    ['orderDetails', true],
    ['refund', status !== QorbStatus.REFUNDED],
    ['delayRepay', rules.isDelayRepayAvailable],
    ['delayRepayCoupons', rules.isDelayRepayAvailable],
    ['reorder', isCurrent(rules)],
    ['changeover', isChangeoverEnabled && canBeChangedOver],
    ['activatedPasses', isFlexiSeason(rules)],
  ];
  return offers.filter(([, isOffered]) => isOffered).map(([option]) => option);
};

/** An absent number of used passes leaves it open how many remain: none is promised. */
export const getRemainingPasses = ({
  totalPasses = 0,
  usedPasses,
}: Pick<QorbRecord, 'totalPasses' | 'usedPasses'>) =>
  typeof usedPasses === 'number' ? Math.max(0, totalPasses - usedPasses) : 0;
