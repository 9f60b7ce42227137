import { apiGateway } from '@/services/gateway/apiGateway';
import type { PlannerDiscount } from '../plannerChoices';

export interface DiscountAnswer {
  readonly result?: PlannerDiscount;
  /** Why the code was refused, in the back end's words. */
  readonly errors?: readonly { readonly message: string }[];
}

/** Undefined when the request gets no response. */
export const getPromoDiscount = async (
  customerId: string | number | null | undefined,
  promoCode: string,
) => {
  try {
    const { data } = await apiGateway.get<DiscountAnswer>('/jp/promotional-discounts', {
      params: { channel: 'app', promoCode, customerId: customerId ?? undefined },
      readsErrors: true,
    });
    return data;
  } catch {
    return undefined;
  }
};
