import { useCallback } from 'react';
import { asMessageId } from '@/i18n/formatMessage';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { type AdditionFailure, getFailureText } from './additionFailure';

/** Shows an alert that explains why a trip was not added to the basket. */
export const useAdditionAlert = () => {
  const formatMessage = useFormatMessage();
  return useCallback(
    (failure: AdditionFailure) =>
      showSystemAlert(
        formatMessage('api.error.title'),
        formatMessage(asMessageId(getFailureText(failure))),
      ),
    [formatMessage],
  );
};
