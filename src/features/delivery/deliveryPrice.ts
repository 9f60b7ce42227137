import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { DeliveryOption } from './DeliveryOption';

/** What a delivery method costs. */
export interface DeliveryOptionDiscount {
  /** False if the order's discount is lost with this method. */
  readonly isApplicable?: boolean;
  /** The discount that is lost, in pence. */
  readonly value?: number;
  /** The price of the method itself, in pence. */
  readonly originalPrice?: number;
}

export const getOptionDiscount = ({
  promotionalDiscountDelivery,
  price,
}: DeliveryOption): DeliveryOptionDiscount => ({
  isApplicable: promotionalDiscountDelivery?.isApplicable,
  value: promotionalDiscountDelivery?.value,
  originalPrice: price,
});

/** The text of a method's price on its card, and whether it is the one for a free method. */
export const useDeliveryPrice = ({
  isApplicable,
  value = 0,
  originalPrice = 0,
}: DeliveryOptionDiscount) => {
  const formatMessage = useFormatMessage();
  const isFree = isApplicable !== false;
  const added = ((value + originalPrice) / 100).toFixed(2);
  return { isFree, priceTitle: isFree ? formatMessage('plan.delivery.free') : `+£${added}` };
};
