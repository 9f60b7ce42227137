import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { ScreenLoading } from '@/components/status/ScreenLoading';
import { SecondaryText } from '@/components/text/presets';
import { MAX_ALERTS_NUM } from '@/config/journeyAlerts';
import type { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { styled } from '@/theme/styled';
import { AlertsPage } from '../AlertsPage';
import type { AlertsParameters } from '../alertsParameters';
import { CreateAlert } from '../CreateAlert';
import {
  useDeleteJourneyAlert,
  useDeleteJourneyAlertMute,
  useDeleteTimetableAlert,
} from '../useAlertChanges';
import { useJourneyAlerts, useTimetableAlerts } from '../useAlerts';
import { DisruptionAlertCard } from './DisruptionAlertCard';
import { TimetableAlertCard } from './TimetableAlertCard';

type ManageJourneyAlertsProps = NativeStackScreenProps<
  AlertsParameters,
  typeof Routes.MANAGE_JOURNEY_ALERTS
>;

/** All alerts of the customer, to look at, pause, change and delete. */
export const ManageJourneyAlerts = ({ route: { params } }: ManageJourneyAlertsProps) => {
  const formatMessage = useFormatMessage();
  const showFailure = useFailureAlert();
  const { customerId } = useSession();
  const disruption = useJourneyAlerts(customerId);
  const timetable = useTimetableAlerts(customerId);
  const deletion = useDeleteJourneyAlert();
  const timetableDeletion = useDeleteTimetableAlert();
  const reactivation = useDeleteJourneyAlertMute();
  const [openCards, setOpenCards] = useState([params?.expandedAlertId]);

  const run = (change: Promise<unknown>) => change.catch(({ message }) => showFailure(message));
  const getCard = (name: string) => ({
    isOpen: openCards.includes(name),
    onToggle: () => {
      const others = openCards.filter((open) => open !== name);
      setOpenCards(others.length < openCards.length ? others : [...openCards, name]);
    },
  });
  const { alerts } = disruption;

  const renderLists = () => (
    <>
      {disruption.isError && !alerts && <Note>{formatMessage('errorScreen.defaultMessage')}</Note>}
      {alerts?.length === 0 && <Note>{formatMessage('manageAlert.noAlerts')}</Note>}
      {alerts && alerts.length > 0 && (
        <>
          <Title role="heading">{formatMessage('manageAlert.disruptionAlerts.title')}</Title>
          <SecondaryText>{formatMessage('manageAlert.disruptionAlerts.description')}</SecondaryText>
          {alerts.map((alert) => (
            <DisruptionAlertCard
              key={alert.disruptionAlertId}
              {...getCard(`journey-alert-${alert.disruptionAlertId}`)}
              alert={alert}
              isDeleting={deletion.loading}
              onDelete={() => run(deletion.removeJourneyAlert(alert.disruptionAlertId))}
              onReactivate={({ muteId }) =>
                run(reactivation.removeMuteJourneyAlert(alert.disruptionAlertId, muteId))
              }
            />
          ))}
          <CreateAlert
            alertCount={alerts.length}
            notificationPreference={params?.notificationPreference}
            hint={formatMessage('manageAlert.limitMessage', { maxAlertNum: MAX_ALERTS_NUM })}
          />
        </>
      )}
      {timetable.alerts && timetable.alerts.length > 0 && (
        <>
          <Title role="heading">{formatMessage('manageAlert.timetableAlerts.title')}</Title>
          <SecondaryText>{formatMessage('manageAlert.timetableAlerts.description')}</SecondaryText>
          {timetable.alerts.map((alert) => (
            <TimetableAlertCard
              key={alert.serviceChangeAlertId}
              {...getCard(`timetable-alert-${alert.serviceChangeAlertId}`)}
              alert={alert}
              isDeleting={timetableDeletion.loading}
              onDelete={() =>
                run(timetableDeletion.removeTimetableAlert(alert.serviceChangeAlertId))
              }
            />
          ))}
        </>
      )}
    </>
  );

  const isLoading = disruption.isLoading || timetable.isLoading || reactivation.loading;
  return (
    <AlertsPage
      title={formatMessage('manageAlert.title')}
      refresh={() =>
        Promise.all([disruption.fetchJourneyAlerts(), timetable.fetchTimetableAlerts()])
      }
    >
      {isLoading ? <ScreenLoading fixedHeight /> : renderLists()}
    </AlertsPage>
  );
};

const Title = styled(SecondaryText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md2,
  fontWeight: 500,
}));

const Note = styled(SecondaryText)({ textAlign: 'center' });
