import { format, isValid, parseISO } from 'date-fns';

/** Groups the card's 18 digits as they are printed. */
export const formatISRN = (text = '') =>
  (/(\d{6})(\d{4})(\d{4})(\d{4})/.exec(text) ?? []).slice(1).join(' ');

/** Null if there is no date to read. */
export const formatExpiryDate = (text = '') => {
  const date = parseISO(text);
  return isValid(date) ? format(date, 'dd/MM/yyyy') : null;
};
