let isOrdering = false;

/**
 * Runs what a press on "buy" starts, and ignores further presses until it has ended: each of them would
 * add another trip. Fails as the order does.
 */
export const orderOnce = async (order: () => Promise<void>) => {
  if (isOrdering) {
    return;
  }
  isOrdering = true;
  try {
    await order();
  } finally {
    isOrdering = false;
  }
};
