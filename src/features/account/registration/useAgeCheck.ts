import type { Dispatch } from 'react';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { type ConsentAction, type EmailConsents, isAgeAsked } from './emailConsents';

/** Returns a function that tells whether the age is given where it is asked for, and says so if not. */
export const useAgeCheck = (consents: EmailConsents, dispatch: Dispatch<ConsentAction>) => {
  const formatMessage = useFormatMessage();
  return () => {
    const isMissing = isAgeAsked(consents) && !consents.birthdate;
    if (isMissing) {
      const text = [
        formatMessage('forms.error.required'),
        formatMessage('forms.error.under16OnlyTravelUpdates'),
      ].join('\n\n');
      dispatch({ type: 'SET_BIRTHDATE_ERROR', text });
    }
    return !isMissing;
  };
};
