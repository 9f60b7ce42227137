/*
 * Builds the payloads for digital railcards in the cart, at checkout and after purchase. An offer
 * gets its price from the chosen length, while a customer's railcard takes the amount that the
 * caller passes. Both paths meet in createItems, which makes a single item. Prices come in as
 * pence and leave the event payloads as pounds.
 */
import { DRC_EXPIRATION_LENGTH } from '@/config/digitalRailcards';
import type { CustomerDRC, DRCToBuy } from '@/features/digitalRailcards/railcardRecords';
import { CURRENCY, orNothing, toPounds } from './ecommerceAmounts';

/** Every tenant sells railcards under this brand. */
const BRAND = 'Kelvora';

type Length = DRC_EXPIRATION_LENGTH | undefined;

/**
 * A length without an entry, or none at all, becomes 0 in the item id, as in 'YNG-0'.
 */
const years: Readonly<Record<string, number>> = {
  [DRC_EXPIRATION_LENGTH.YEAR_1]: 1,
  [DRC_EXPIRATION_LENGTH.YEAR_3]: 3,
};

const createItems = (
  { railcardCode, railcardName }: Pick<DRCToBuy, 'railcardCode' | 'railcardName'>,
  length: Length,
  price: number,
) => [
  {
    item_id: `${railcardCode}-${years[length ?? ''] ?? 0}`,
    item_name: railcardName,
    price: toPounds(price),
    quantity: 1,
    item_brand: BRAND,
    item_category: 'Digital Railcard',
  },
];

const getOfferPrice = (offer: DRCToBuy, length: Length) => {
  switch (length) {
    case DRC_EXPIRATION_LENGTH.YEAR_3:
      // With || a discounted price of 0 counts as no discount, so the full price applies.
      return offer.threeYearPriceDiscounted || offer.threeYearPrice || 0;
    case DRC_EXPIRATION_LENGTH.YEAR_1:
      return offer.oneYearPriceDiscounted || offer.oneYearPrice || 0;
    default:
      return 0;
  }
};

/** The `price` is in pence. */
export const getItemsFromDrc = (offer: DRCToBuy, length: Length) => {
  const price = getOfferPrice(offer, length);
  // The items already hold pounds while the price beside them is still in pence, so describeOffer
  // converts just the latter.
  return { items: createItems(offer, length, price), price };
};

/** The amount is in pence. */
export const getItemsFromCustomerDrc = (railcard: CustomerDRC, amount: number) =>
  createItems(railcard, railcard.railcardExpirationLength, amount);

interface ChosenOffer {
  readonly railcard: DRCToBuy;
  readonly expiration: Length;
}

const describeOffer = ({ railcard, expiration }: ChosenOffer) => {
  const { items, price } = getItemsFromDrc(railcard, expiration);
  return { currency: CURRENCY, items, value: toPounds(price) };
};

export const drcAddToCart = describeOffer;
export const drcRemoveFromCart = describeOffer;
/**
 * Returns undefined if the offer is missing, where drcAddToCart would throw.
 */
export const drcBeginCheckout = orNothing(describeOffer);

const describeRailcard = (railcard: CustomerDRC, price: number) => ({
  currency: CURRENCY,
  items: getItemsFromCustomerDrc(railcard, price),
  value: toPounds(price),
});

export const customerDrcRemoveFromCart = ({
  railcard,
  price,
}: {
  readonly railcard: CustomerDRC;
  readonly price: number;
}) => describeRailcard(railcard, price);

/**
 * The amount sets both the item's price and the value, and the railcard's length affects the item
 * id alone.
 */
export const drcPurchase = orNothing(
  (railcardOrderId: string | number, railcard: CustomerDRC, price: number) => ({
    ...describeRailcard(railcard, price),
    affiliation: BRAND,
    shipping: 0,
    tax: 0,
    transaction_id: `${railcardOrderId}`,
  }),
);
