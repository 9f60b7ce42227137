/** Thrown when a payment is refused before any money moves. */
export class PaymentProblem extends Error {}
