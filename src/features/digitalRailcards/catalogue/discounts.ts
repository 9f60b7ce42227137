import { DRC_DISCOUNT_MAX_LENGTH } from '@/config/digitalRailcards';
import { CHANNEL_NAME } from '@/config/orders';
import { fields } from '@/model/build';
import { apiGateway } from '@/services/gateway/apiGateway';
import { isRefusedForGood } from '@/services/gateway/gatewayError';
import type { DRCToBuy } from '../railcardRecords';

type Prices = Pick<DRCToBuy, 'oneYearPrice' | 'threeYearPrice'>;
type DiscountId = NonNullable<DRCToBuy['discountId']>;

/** What an accepted code changes. */
export interface DRCDiscount {
  readonly discountId: DiscountId;
  /** The new prices in pence, by railcard code. */
  readonly railcards: Readonly<Record<string, Prices | undefined>>;
}

interface DiscountEntry {
  readonly discountId?: DiscountId | null;
  readonly railcardOption: Prices & { readonly railcardCode: string };
}

const readEntries = async (code: string): Promise<readonly DiscountEntry[]> => {
  const path = `/digital-railcards/discount/${encodeURIComponent(code)}/channel/${CHANNEL_NAME}`;
  try {
    const { data } = await apiGateway.get(path);
    return fields.records(data);
  } catch (failure) {
    if (isRefusedForGood(failure)) {
      return [];
    }
    throw failure;
  }
};

/** Resolves with null if the code is not valid, and rejects if that could not be found out. */
export const getDRCDiscount = async ({
  discountCode,
}: {
  discountCode: string;
}): Promise<DRCDiscount | null> => {
  const code = discountCode.slice(0, DRC_DISCOUNT_MAX_LENGTH);
  // These two would name another path, even encoded.
  const entries = code === '.' || code === '..' ? [] : await readEntries(code);
  const valid = entries.filter(({ discountId }) => discountId !== null);
  const discountId = valid.at(-1)?.discountId;
  return discountId
    ? {
        discountId,
        railcards: Object.fromEntries(
          valid.map(({ railcardOption: { railcardCode, oneYearPrice, threeYearPrice } }) => [
            railcardCode,
            { oneYearPrice, threeYearPrice },
          ]),
        ),
      }
    : null;
};

interface Discountable {
  readonly railcards: readonly DRCToBuy[];
  readonly discounts?: DRCDiscount;
}

/** Adds the new prices to the railcards that the discount covers. */
export const applyDiscounts = ({ railcards, discounts }: Discountable): readonly DRCToBuy[] =>
  railcards.map((railcard) => {
    const prices = discounts?.railcards[railcard.railcardCode ?? ''];
    return prices
      ? {
          ...railcard,
          oneYearPriceDiscounted: prices.oneYearPrice,
          threeYearPriceDiscounted: prices.threeYearPrice,
          discountId: discounts?.discountId,
        }
      : railcard;
  });
