interface Settling {
  /** In pence, as the fee. Negative when the new ticket is worth less. */
  readonly difference?: number;
  readonly adminFee?: number;
}

/** What a changeover comes to: the fee adds to what the customer pays, or comes off what they get back. */
export const settle = ({ difference = 0, adminFee = 0 }: Settling) => {
  const total = difference + adminFee;
  return { isRefund: total < 0, amount: Math.abs(total) };
};
