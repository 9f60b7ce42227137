let isOrdering = false;

/**
 * Runs an order and ignores further presses until it has ended, as each of them would add another
 * trip. Rejects if the order does.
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
