import { QorbStatus } from '@/config/qorbs';
import type { QorbRecord } from '@/model/order/QorbRecord';

const givenUp: readonly (string | undefined)[] = [
  QorbStatus.REPLACED,
  QorbStatus.CHANGED_OVER,
  QorbStatus.REFUNDED,
];

/** Whether the ticket can be exchanged. An order also lists the tickets that were given up, as if they could. */
export const isExchangeable = ({ canBeChangedOver, status }: QorbRecord) =>
  canBeChangedOver && !givenUp.includes(status);
