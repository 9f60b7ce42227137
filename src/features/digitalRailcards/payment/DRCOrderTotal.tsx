import { TotalLines } from '@/features/payment/summary/TotalLines';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getFormattedPrice } from '@/model/price';

interface DRCOrderTotalProps {
  /** In pence, as `totalPrice`. */
  deliveryPrice?: number;
  /** -1 while it is not known. */
  totalPrice: number;
}

export const DRCOrderTotal = ({ deliveryPrice, totalPrice }: DRCOrderTotalProps) => (
  <TotalLines
    delivery={useFormatMessage()('drc.payment.deliveryMethod')}
    deliveryPrice={deliveryPrice}
    total={totalPrice === -1 ? '' : getFormattedPrice(totalPrice)}
  />
);
