import { FulfilmentType } from '@/config/orders';
import { useOrder } from '@/features/order/useOrder';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';
import { TotalLines } from './TotalLines';

const deliveryNames: Readonly<Record<string, MessageId | undefined>> = {
  [FulfilmentType.E_TICKET]: 'planScreen.fulfilment.eticket',
  [FulfilmentType.SMARTCARD]: 'planScreen.fulfilment.smartcard',
  [FulfilmentType.QORB]: 'planScreen.fulfilment.qorb',
  [FulfilmentType.COLLECTION]: 'planScreen.fulfilment.collection',
};

interface OrderTotalProps {
  /** A code of `FulfilmentType`. */
  fulfilmentMethod?: string;
  /** Of the delivery, in pence. */
  price?: number;
}

/** How the open order is delivered, and what it costs. */
export const OrderTotal = ({ fulfilmentMethod = '', price }: OrderTotalProps) => {
  const formatMessage = useFormatMessage();
  const { totalPrice } = useOrder();
  return (
    <TotalLines
      delivery={formatMessage(deliveryNames[fulfilmentMethod] ?? 'planScreen.fulfilment.other')}
      deliveryPrice={price}
      total={getFormattedPrice(totalPrice)}
    />
  );
};
