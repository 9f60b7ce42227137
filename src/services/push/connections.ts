import type { QorbRecord } from '@/features/tickets/QorbRecord';

/** What push messages change in the ticket wallet. */
export interface PushConnections {
  /** The coupons as they came with the message. */
  storeQorbBackupCoupons: (coupons: readonly unknown[]) => unknown;
  getQorbs: () => readonly QorbRecord[];
  setQorbs: (qorbs: readonly QorbRecord[]) => unknown;
}

export const connections: PushConnections = {
  storeQorbBackupCoupons: () => {},
  getQorbs: () => [],
  setQorbs: () => {},
};

/** Start-up calls it once, before the first message can arrive. */
export const connectPush = (given: Partial<PushConnections>) => {
  Object.assign(connections, given);
};
