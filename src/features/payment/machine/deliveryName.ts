import type { DeliveryOrder } from '@/model/order/DeliveryOrder';

/** The delivery's name in performance reports. */
export const getDeliveryName = (delivery?: DeliveryOrder | null) =>
  delivery?.displayName?.toLowerCase() || delivery?.fulfilmentMethod || 'unknown';
