/**
 * Values and checks for customer forms: titles, password minimums, input patterns and a file type.
 * Titles exist in two spellings, 'mr' in this list and 'Mr' in `CustomerTitle`, so a direct
 * comparison between them fails.
 */
export const FormTitles = ['mr', 'mrs', 'miss', 'ms', 'dr', 'mx'] as const;

export const CustomerTitle = {
  MR: 'Mr',
  MRS: 'Mrs',
  MISS: 'Miss',
  MS: 'Ms',
  DR: 'Dr',
  MX: 'Mx',
} as const;
export type CustomerTitle = (typeof CustomerTitle)[keyof typeof CustomerTitle];

export const PasswordConstraints = {
  MIN_CHARACTERS: 8,
  MIN_UPPERCASE: 1,
  MIN_LOWERCASE: 1,
  MIN_DIGITS: 1,
} as const;

/**
 * The postcode pattern captures two groups: 'SW1A 1AA' gives 'SW1A' and '1AA', and the space may
 * be missing. It is anchored at both ends, so outer spaces must be trimmed first. The name pattern
 * is not anchored and finds its two words anywhere in the text. The photocard pattern rejects
 * empty text, spaces and hyphens.
 */
export const Validation = {
  /** A UK postcode, in upper or lower case. */
  postcode: /^([A-Za-z]{1,2}[0-9Rr][0-9A-Za-z]?)\s*(\d[ABD-HJLNP-UW-Zabd-hjlnp-uw-z]{2})$/,
  /** At least two words. */
  cardHolderName: /\S+\s+\S+/,
  photoCardNumber: /^[a-zA-Z0-9]+$/,
} as const;

export const FileType = {
  PDF: 'application/pdf',
} as const;
export type FileType = (typeof FileType)[keyof typeof FileType];
