/** What a customer or a bank decides is no fault of the application. */
const expectedMessages = [
  'User cancelled 3DS process',
  'be completed. Declined by upstream processor',
];

/** Whether a card payment's error goes to crash reporting. */
export const shouldLogPay360Error = (message?: string | null) =>
  Boolean(message) && !expectedMessages.some((expected) => message?.includes(expected));
