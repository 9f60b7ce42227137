import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { AlertsPage } from '../AlertsPage';
import { getAlertDays } from '../alertDays';
import type { EditAlertParameters } from '../alertsParameters';
import { getFirstTrains } from '../firstTrains';
import { AlertSummary } from '../form/AlertSummary';
import { useJourneyAlerts } from '../useAlerts';

type EditAlertProps = NativeStackScreenProps<EditAlertParameters, typeof Routes.EDIT_ALERT>;

/** What the alert is set to, as the back end holds it. */
export const EditAlert = ({ navigation, route: { params } }: EditAlertProps) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { alerts, fetchJourneyAlerts } = useJourneyAlerts(customerId);
  const journeyAlert = alerts?.find((one) => one.disruptionAlertId === params.disruptionAlertId);

  return (
    <AlertsPage title={formatMessage('editAlert.title')} refresh={fetchJourneyAlerts}>
      {journeyAlert && (
        <AlertSummary
          originStationName={journeyAlert.originStationDetail?.name}
          destinationStationName={journeyAlert.destinationStationDetail?.name}
          journeyTimes={getFirstTrains(journeyAlert)}
          daysOfWeek={getAlertDays(journeyAlert)}
          disruptionsOnly={!journeyAlert.isStationAlert}
          onEditJourney={() => navigation.navigate(Routes.EDIT_ALERT_JOURNEY, { journeyAlert })}
          onEditDays={() => navigation.navigate(Routes.EDIT_ALERT_DAYS, { journeyAlert })}
          onEditType={() => navigation.navigate(Routes.EDIT_ALERT_TYPE, { journeyAlert })}
        />
      )}
    </AlertsPage>
  );
};
