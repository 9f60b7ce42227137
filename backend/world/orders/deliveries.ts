import { FulfilmentType, OrderDeliveryType } from '@/config/orders';
import type { Delivery } from './order';

const delivery = (
  deliveryMethodId: string,
  displayName: string,
  internalName: OrderDeliveryType,
  fulfilmentMethod: FulfilmentType,
): Delivery => ({
  deliveryMethodId,
  displayName,
  internalName,
  fulfilmentMethod,
  isSignedFor: false,
  isTrackable: false,
  price: 0,
});

export const deliveries: Record<'eTicket' | 'smartcard' | 'station' | 'qorb', Delivery> = {
  eTicket: delivery('1', 'eTicket', OrderDeliveryType.ETICKET, FulfilmentType.E_TICKET),
  smartcard: {
    ...delivery('2', 'the vexo smartcard', OrderDeliveryType.SMARTCARD, FulfilmentType.SMARTCARD),
    isDiscountLost: true,
  },
  station: delivery(
    '3',
    'Collect from station',
    OrderDeliveryType.STATION,
    FulfilmentType.COLLECTION,
  ),
  qorb: delivery('4', 'qorb', OrderDeliveryType.QORB, FulfilmentType.QORB),
};

export type DeliveryName = keyof typeof deliveries;
