import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useFailureText } from '@/i18n/useFailureText';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { isRefused, wasOffline } from '@/services/gateway/gatewayError';

const subjects = {
  booking: { title: 'assistedTravel.yourRequest', unknown: 'assistedTravel.unknown' },
  needs: { title: 'assistedTravel.yourNeeds', unknown: 'assistedTravel.unknownChange' },
} as const;

type Subject = keyof typeof subjects;

/** The title of what is told: away from the screen on which something was asked for, it says what that was. */
export const useFailureTitle = (subject: Subject = 'booking') => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  return () => formatMessage(navigation.isFocused() ? 'api.error.title' : subjects[subject].title);
};

/** Explains why something was not changed, or that it may have been. */
export const useChangeFailure = (subject: Subject = 'booking') => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation();
  const getFailureText = useFailureText();
  const getTitle = useFailureTitle(subject);
  const isUnknown = useRef(false);
  return (failure: unknown) => {
    // Without a connection, what an earlier press has done is as unknown as before.
    isUnknown.current = !isRefused(failure) && (isUnknown.current || !wasOffline(failure));
    const reason = getFailureText(failure instanceof Error ? failure.message : undefined);
    if (isUnknown.current) {
      showSystemAlert(getTitle(), `${reason}. ${formatMessage(subjects[subject].unknown)}`);
    } else {
      // Who has gone on no longer sees what became of it.
      const outcome = navigation.isFocused() ? '' : `${formatMessage('assistedTravel.notDone')} `;
      showSystemAlert(getTitle(), `${outcome}${reason}`);
    }
  };
};
