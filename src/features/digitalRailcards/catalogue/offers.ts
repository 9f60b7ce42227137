import { DRC_EXPIRATION_LENGTH } from '@/config/digitalRailcards';
import type { DRCToBuy } from '../railcardRecords';

/** Whole pounds without decimals, such as "30", and "22.50" otherwise. */
const writePrice = (pence: number) => (pence % 100 ? (pence / 100).toFixed(2) : `${pence / 100}`);

export interface Offer {
  readonly expiration: DRC_EXPIRATION_LENGTH;
  readonly price: string;
  /** Set if the price is lower than usual. */
  readonly originalPrice: string | null;
  /** What three years at once save against one after the other. */
  readonly save: string;
}

/** What a railcard costs for as long as it is sold. */
export const getOffers = (railcard: DRCToBuy): readonly Offer[] => {
  const { oneYear, oneYearPrice, oneYearPriceDiscounted } = railcard;
  const { threeYear, threeYearPrice, threeYearPriceDiscounted } = railcard;
  const threeYears = threeYearPriceDiscounted || threeYearPrice;
  return [
    ...(oneYear
      ? [
          {
            expiration: DRC_EXPIRATION_LENGTH.YEAR_1,
            price: writePrice(oneYearPriceDiscounted || oneYearPrice),
            originalPrice: oneYearPriceDiscounted ? writePrice(oneYearPrice) : null,
            save: '',
          },
        ]
      : []),
    ...(threeYear
      ? [
          {
            expiration: DRC_EXPIRATION_LENGTH.YEAR_3,
            price: threeYearPrice ? writePrice(threeYears) : '',
            originalPrice: threeYearPriceDiscounted ? writePrice(threeYearPrice) : null,
            save: threeYearPrice ? writePrice(3 * oneYearPrice - threeYears) : '',
          },
        ]
      : []),
  ];
};
