import type { SmartcardProduct } from '@/platform/cardReader/SmartcardProduct';

type Products = readonly SmartcardProduct[];

/** Keeps one product per `isamSeqNum`: the data of the last one at the position of the first. */
export const removeDuplicatedProducts = (products: Products): Products => [
  ...new Map(products.map((product) => [product.isamSeqNum, product])).values(),
];

/** Whether both are the same product, possibly read at different times. */
export const checkForDuplicatedProduct = (a: SmartcardProduct, b: SmartcardProduct) =>
  a.isamSeqNum === b.isamSeqNum &&
  a.originNlc === b.originNlc &&
  a.destinationNlc === b.destinationNlc;

export const getNewOnlyProducts = (candidates: Products, existing: Products): Products =>
  candidates.filter(
    (candidate) => !existing.some((product) => checkForDuplicatedProduct(candidate, product)),
  );
