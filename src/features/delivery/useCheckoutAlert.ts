import { useCallback } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import type { CheckoutFailure } from './checkoutFailure';

/** Tells the customer why a checkout stopped. */
export const useCheckoutAlert = () => {
  const formatMessage = useFormatMessage();
  return useCallback(
    ({ reason, trip }: CheckoutFailure) => {
      const stations = { origin: trip?.origin ?? '', destination: trip?.destination ?? '' };
      const texts = {
        refused: () => formatMessage('api.error.unknown'),
        unanswered: () => formatMessage('api.error.network-fail'),
        orderOver: () => formatMessage('planScreen.results.orderModal.error.body'),
        unsettled: () => formatMessage('delivery.paymentUnsettled'),
        tripLost: () => formatMessage('delivery.tripLost', stations),
        tripUncertain: () => formatMessage('delivery.tripUncertain', stations),
      };
      if (reason !== 'left') {
        showSystemAlert(formatMessage('api.error.title'), texts[reason]());
      }
    },
    [formatMessage],
  );
};
