/** Splits pence into pounds and pence, for texts that show them in two sizes. */
export const getPriceParts = (pence?: number | null) => {
  const amount = pence ?? 0;
  const decimal = amount % 100;
  return { whole: String((amount - decimal) / 100), decimal };
};

/** Such as "£12.34". */
export const getFormattedPrice = (pence?: number | null) => {
  const { whole, decimal } = getPriceParts(pence);
  return `£${whole}.${String(decimal).padStart(2, '0')}`;
};

/** Such as "12.34". */
export const getPriceUtil = (pence: number) => (pence / 100).toFixed(2);
