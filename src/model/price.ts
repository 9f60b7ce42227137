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

/**
 * What a customer has typed in pounds, or NaN. The price field takes a comma for a decimal point, so that a
 * third decimal means thousands: "5,432" must not become £5.43.
 */
export const readPounds = (text: string) => (/\.\d{3}/.test(text) ? Number.NaN : Number(text));
