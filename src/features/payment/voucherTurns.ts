let last: Promise<unknown> = Promise.resolve();

/**
 * Holds and releases of eVouchers, and payments with them, run one after another: a release that is
 * still under way would undo the hold sent after it.
 */
export const afterVoucherChanges = <Answer>(change: () => Promise<Answer>) => {
  const answer = last.then(change);
  last = answer.catch(() => {});
  return answer;
};
