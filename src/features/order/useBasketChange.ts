/*
 * Gives a screen a `run` function for basket changes and a flag that is true while one is under
 * way. The result of a change picks the message of the alert that follows, if there is one.
 */
import { useState } from 'react';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import type { BasketChange } from './basketChanges';

/**
 * Partial on purpose: a result without an entry here ends without an alert.
 */
const explanations: Readonly<Partial<Record<BasketChange, MessageId>>> = {
  failed: 'api.error.delete-trip',
  unseen: 'basket.removalUnseen',
  unsettled: 'delivery.paymentUnsettled',
  orderOver: 'planScreen.results.orderModal.error.body',
};

/** Runs one change of the basket at a time, and tells the customer if something went wrong. */
export const useBasketChange = () => {
  const formatMessage = useFormatMessage();
  const [isChanging, setIsChanging] = useState(false);

  const run = async (change: () => Promise<BasketChange>) => {
    // A second call during a change is dropped, not queued.
    if (isChanging) {
      return;
    }
    setIsChanging(true);
    const explanation = explanations[await change()];
    // The flag is lowered before the alert, so the screen is not held up until the customer
    // dismisses it.
    setIsChanging(false);
    if (explanation) {
      showSystemAlert(formatMessage('api.error.title'), formatMessage(explanation));
    }
  };

  return { isChanging, run };
};
