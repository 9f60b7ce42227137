import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScreenError } from '@/components/status/ScreenError';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { AlertsPage } from '../AlertsPage';
import type { AlertsParameters } from '../alertsParameters';
import type { ReceivedAlert } from '../records';
import { SignInPrompt } from '../SignInPrompt';
import { sortNewestFirst } from '../sentTime';
import { useReceivedJourneyAlerts } from '../useAlerts';
import { AlertDetails } from './AlertDetails';

type JourneyAlertProps = NativeStackScreenProps<AlertsParameters, typeof Routes.JOURNEY_ALERT>;

const find = (
  alerts: readonly ReceivedAlert[],
  asked: JourneyAlertProps['route']['params'],
  isFresh: boolean,
) => {
  if ('id' in asked) {
    return alerts.find(({ id }) => id === asked.id);
  }
  // A message tells of an alert that an older list does not hold.
  return isFresh
    ? sortNewestFirst(alerts).find((one) => one.disruptionAlertId === asked.disruptionAlertId)
    : undefined;
};

/** One alert that was sent to the customer. */
export const JourneyAlert = ({ route: { params } }: JourneyAlertProps) => {
  const formatMessage = useFormatMessage();
  const { customerId, isAuthenticated } = useSession();
  const received = useReceivedJourneyAlerts(customerId);
  const { receivedAlerts = [], isError, fetchSentJourneyAlerts } = received;
  const [readFor, setReadFor] = useState<object>();
  const [freshFor, setFreshFor] = useState<object>();
  const isRead = readFor === params;
  // Once the list has come, later failures do not take the alert away.
  if (isRead && !isError && freshFor !== params) {
    setFreshFor(params);
  }
  const alert = find(receivedAlerts, params, freshFor === params);

  const read = useEffectEvent(async () => {
    await fetchSentJourneyAlerts();
    setReadFor(params);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another message opens the same screen.
  useEffect(() => {
    read();
  }, [params, customerId]);

  if (isAuthenticated && !alert && isRead) {
    return (
      <ScreenError errorMsg={isError ? 'errorScreen.defaultMessage' : 'journeyAlerts.errorText'} />
    );
  }
  return (
    <AlertsPage
      title={formatMessage('journeyAlert.title')}
      refresh={alert && fetchSentJourneyAlerts}
    >
      {!isAuthenticated && <SignInPrompt />}
      {isAuthenticated && !alert && <ScreenLoading fixedHeight />}
      {isAuthenticated && alert && (
        <AlertDetails key={alert.id} alert={alert} receivedAlerts={receivedAlerts} />
      )}
    </AlertsPage>
  );
};
