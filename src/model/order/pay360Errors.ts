/** Decisions of the customer or the bank, which are no errors of the app. */
const expectedMessages = [
  'User cancelled 3DS process',
  'be completed. Declined by upstream processor',
];

/** Whether a card payment has failed because the customer or the bank wanted it to. */
export const isCardDeclined = (message?: string | null) =>
  expectedMessages.some((expected) => message?.includes(expected));

/** Whether to send the error of a card payment to crash reporting. */
export const shouldLogPay360Error = (message?: string | null) =>
  Boolean(message) && !isCardDeclined(message);
