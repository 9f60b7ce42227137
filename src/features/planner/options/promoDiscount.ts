import { apiGateway } from '@/services/gateway/apiGateway';
import type { PlannerDiscount } from '../plannerChoices';

interface DiscountAnswer {
  readonly result?: PlannerDiscount;
  /** Why the code is refused, in the back end's own words. */
  readonly errors?: readonly { readonly message: string }[];
}

/** Looks up a code as it was typed; nothing without an answer. */
export const getPromoDiscount = async (
  customerId: string | number | null | undefined,
  promoCode: string,
) => {
  try {
    const { data } = await apiGateway.get<DiscountAnswer>('/jp/promotional-discounts', {
      params: { channel: 'app', promoCode, customerId: customerId ?? undefined },
    });
    return data;
  } catch {
    return undefined;
  }
};
