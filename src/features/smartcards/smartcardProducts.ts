/** A ticket on the customer's smartcard, as the card reader reports it. */
export interface SmartcardProduct {
  readonly isamId?: string;
  readonly isamSeqNum?: string;
  readonly oid?: number;
  readonly originNlc?: string;
  readonly destinationNlc?: string;
  readonly ticketType?: string;
  readonly travelClass?: string;
  readonly passengerText?: string;
  readonly priceText?: string;
  readonly hasRailcard?: boolean;
  readonly isExpired?: boolean;
  readonly isCancelled?: boolean;
  readonly isFlexi?: boolean;
  readonly isTravelcard?: boolean;
  readonly isGatePass?: boolean;
  readonly remainingPasses?: number | string;
  /** "dd/MM/yyyy HH:mm", as is `flexiActivation`. */
  readonly flexiPassExpiry?: string;
  /** Minutes after midnight. */
  readonly expiryTime?: number | string;
  readonly flexiActivation?: string;
  /** "dd/MM/yyyy", as is `issueDate`. */
  readonly validityStartDTS?: string;
  readonly issueDate?: string;
  readonly validityText?: string;
  readonly validUntilText?: string;
  readonly exp?: string | number;
  readonly removeDate?: string | number;
  readonly productRetailer?: string | number;
  readonly validityCode?: string | number;
  readonly adults?: string | number;
  readonly children?: string | number;
  readonly numConcession?: string | number;
  readonly paymentMethod?: string | number;
  readonly passDuration?: string | number;
  readonly routeCode?: string | number;
}

type Products = readonly SmartcardProduct[];

/** One per `isamSeqNum`: the last of them, where the first of them stood. */
export const removeDuplicatedProducts = (products: Products): Products => [
  ...new Map(products.map((product) => [product.isamSeqNum, product])).values(),
];

/** Whether the two are one product, perhaps read at different times. */
export const checkForDuplicatedProduct = (a: SmartcardProduct, b: SmartcardProduct) =>
  a.isamSeqNum === b.isamSeqNum &&
  a.originNlc === b.originNlc &&
  a.destinationNlc === b.destinationNlc;

export const getNewOnlyProducts = (candidates: Products, existing: Products): Products =>
  candidates.filter(
    (candidate) => !existing.some((product) => checkForDuplicatedProduct(candidate, product)),
  );
