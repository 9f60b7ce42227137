import { useCallback, useEffect } from 'react';
import { onReturnToForeground } from '@/platform/appState';
import { finishReplacement } from './replaceTrip';
import { useCheckoutAlert } from './useCheckoutAlert';

/**
 * Call the result before showing what the order holds: a trip that was being replaced may be missing. Tells
 * the customer if it cannot be put back.
 */
export const useFinishReplacement = () => {
  const showFailure = useCheckoutAlert();
  return useCallback(async () => {
    const failure = await finishReplacement();
    // An order that is over is told by whoever reads it next.
    if (failure?.trip) {
      showFailure(failure);
    }
  }, [showFailure]);
};

/** Looks for such a trip when the app starts, and each time the customer comes back to it. */
export const useReplacementCheck = () => {
  const finish = useFinishReplacement();
  useEffect(() => {
    finish();
    return onReturnToForeground(finish);
  }, [finish]);
};
