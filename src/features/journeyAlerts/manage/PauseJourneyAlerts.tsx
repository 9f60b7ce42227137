import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useKeptRecord } from '@/components/forms/useKeptRecord';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { AlertsPage } from '../AlertsPage';
import type { AlertsParameters } from '../alertsParameters';
import { useJourneyAlerts } from '../useAlerts';
import { PauseForm } from './PauseForm';

type PauseJourneyAlertsProps = NativeStackScreenProps<
  AlertsParameters,
  typeof Routes.PAUSE_JOURNEY_ALERT
>;

export const PauseJourneyAlerts = ({ navigation, route: { params } }: PauseJourneyAlertsProps) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { alerts, isLoading, fetchJourneyAlerts } = useJourneyAlerts(customerId);
  const alert = useKeptRecord(alerts)?.find(
    (one) => one.disruptionAlertId === params.disruptionAlertId,
  );

  const returnToAlerts = () => {
    if (navigation.isFocused()) {
      navigation.navigate(Routes.MANAGE_JOURNEY_ALERTS, undefined, { pop: true, merge: true });
    }
  };
  return (
    <AlertsPage
      title={formatMessage('manageAlert.pauseAlert')}
      titleSRLabel={formatMessage('journeyAlerts.pause.title.sr')}
      refresh={fetchJourneyAlerts}
    >
      {isLoading && <ScreenLoading fixedHeight />}
      {alert && <PauseForm alert={alert} onPaused={returnToAlerts} />}
    </AlertsPage>
  );
};
