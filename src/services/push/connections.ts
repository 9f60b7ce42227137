import type { QorbRecord } from '@/model/order/QorbRecord';

/** How push messages update the ticket wallet. */
export interface PushConnections {
  /** Takes the coupons as they are in the message. */
  storeQorbBackupCoupons: (coupons: readonly unknown[]) => unknown;
  getQorbs: () => readonly QorbRecord[];
  setQorbs: (qorbs: readonly QorbRecord[]) => unknown;
}

export const connections: PushConnections = {
  storeQorbBackupCoupons: () => {},
  getQorbs: () => [],
  setQorbs: () => {},
};

/** Must be called before the first message can arrive. */
export const connectPush = (given: Partial<PushConnections>) => {
  Object.assign(connections, given);
};
