import { fields, isRecord } from '@/model/build';
import type { QorbRecord } from '@/model/order/QorbRecord';
import { apiGateway } from '@/services/gateway/apiGateway';
import type { CouponRecord } from './CouponRecord';
import { readWalletPage } from './WalletPage';

type Identity = string | number;

interface WalletQuery {
  readonly expired?: boolean;
  /** Counted from 1. */
  readonly page?: number;
  readonly limit?: number;
  /** Only the items of this order. */
  readonly orderId?: string;
}

/** Members without a value are left out of the address. */
export const getWalletTickets = async (customerId: Identity, query: WalletQuery = {}) => {
  const { data } = await apiGateway.get(`/customers/${encodeURIComponent(customerId)}/wallet`, {
    params: query,
  });
  return readWalletPage(data);
};

interface QorbsQuery {
  /** "yyyy-MM-dd": only tickets valid after this day. */
  readonly validToGreater?: string;
  readonly orderIdFilter?: string;
}

export const getQorbs = async (customerId: Identity, query: QorbsQuery = {}) => {
  const { data } = await apiGateway.get(`/qorbs/${encodeURIComponent(customerId)}/tickets`, {
    params: query,
  });
  return fields.records<QorbRecord>(data);
};

const getTicketAddress = (customerId: Identity, ticketId: Identity) =>
  `/qorbs/${encodeURIComponent(customerId)}/ticket/${encodeURIComponent(ticketId)}`;

interface DeviceAssignment {
  readonly customerId: Identity;
  readonly ticketId: Identity;
  readonly deviceName: string;
  readonly deviceId: string;
}

/** Binds a ticket to this phone for good. A refusal may carry a text for the customer. */
export const putQorbDevice = async ({
  customerId,
  ticketId,
  deviceName,
  deviceId,
}: DeviceAssignment): Promise<unknown> => {
  const { data } = await apiGateway.put(`${getTicketAddress(customerId, ticketId)}/assign`, {
    deviceName,
    deviceId,
  });
  return data.result;
};

/** Passes are activated at the gate: after this time the phone goes on as it does without a connection. */
const ACTIVATION_TIMEOUT_MS = 5000;

/** Starts the next pass of a flexi ticket. */
export const putQorbFlexiActivate = async ({
  customerId,
  ticketId,
}: Pick<DeviceAssignment, 'customerId' | 'ticketId'>): Promise<unknown> => {
  const { data } = await apiGateway.put(
    `${getTicketAddress(customerId, ticketId)}/activate`,
    undefined,
    { timeout: ACTIVATION_TIMEOUT_MS },
  );
  return data.result;
};

const postCoupon = async (
  type: 'primary' | 'backup',
  customerId: Identity | null | undefined,
  ticketId: Identity,
): Promise<CouponRecord> => {
  if (!customerId) {
    throw new Error('customerId is required');
  }
  const customer = encodeURIComponent(customerId);
  const { data } = await apiGateway.post(
    `/qorbs/${customer}/coupons/${encodeURIComponent(ticketId)}/${type}`,
  );
  if (!isRecord(data) || !data.barcode) {
    throw new Error('The answer holds no coupon.');
  }
  return data as object as CouponRecord;
};

export const postPrimaryCoupon = (customerId: Identity | null | undefined, ticketId: Identity) =>
  postCoupon('primary', customerId, ticketId);

export const postBackupCoupon = (customerId: Identity | null | undefined, ticketId: Identity) =>
  postCoupon('backup', customerId, ticketId);

/** The customer's backup coupons that are still in use. */
export const getBackupCoupons = async (
  customerId: Identity | null | undefined,
  query: Readonly<Record<string, string>> = {},
) => {
  if (!customerId) {
    return [];
  }
  const { data } = await apiGateway.get(
    `/qorbs/${encodeURIComponent(customerId)}/coupons/backup/active`,
    { params: query },
  );
  return fields.records<CouponRecord>(data);
};
