import { type NavigationProp, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';
import { ServiceBulletin } from '@/components/bulletins/ServiceBulletin';
import { CaretButton } from '@/components/buttons/CaretButton';
import { Card } from '@/components/layout/Card';
import { PageLink } from '@/components/modals/PageLink';
import { BodyText } from '@/components/text/presets';
import { JourneyAlertType } from '@/config/journeyAlerts';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { getServiceBulletins } from '@/model/live/journeyTexts';
import { navigate } from '@/services/navigation';
import { parseAlertBody } from '@/services/push/alertDisplay';
import { useSession } from '@/services/session/useSession';
import { AlertNotification, AlertPaused } from '@/theme/icons/alerts';
import { Live } from '@/theme/icons/tabs';
import { useTheme } from '@/theme/ThemeProvider';
import type { AlertsParameters } from '../alertsParameters';
import type { ReceivedAlert } from '../records';
import { useJourneyAlerts } from '../useAlerts';
import { useViewedAlerts } from '../useViewedAlerts';
import { AlertService } from './AlertService';
import { PauseControls } from './PauseControls';
import { TimetableChangeHelp } from './TimetableChangeHelp';
import { useJourneyPlan } from './useJourneyPlan';

interface AlertDetailsProps {
  alert: ReceivedAlert;
  receivedAlerts: readonly ReceivedAlert[];
}

/** What happened to the train, how it runs now, and what the customer can do. */
export const AlertDetails = ({ alert, receivedAlerts }: AlertDetailsProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<AlertsParameters>>();
  const { icon } = useTheme().semantic;
  const { customerId } = useSession();
  const { alerts: journeyAlerts = [] } = useJourneyAlerts(customerId);
  const { markViewed } = useViewedAlerts(receivedAlerts);
  const service = useJourneyPlan(alert);
  const { message, linkText, redirectUrl } = parseAlertBody(alert.body);
  const journeyAlert = journeyAlerts.find(
    ({ disruptionAlertId }) => disruptionAlertId === alert.disruptionAlertId,
  );
  const Icon = journeyAlert?.mutes?.length ? AlertPaused : AlertNotification;

  const view = useEffectEvent(() => markViewed(alert.id));
  useFocusEffect(useCallback(() => view(), []));

  const openCallingPoints = () => {
    const [leg] = service?.journeySequence.legs ?? [];
    if (leg && alert.trainServiceId) {
      navigation.navigate(Routes.HOME_COMMON_JOURNEY_CALLING_POINTS, {
        leg,
        serviceId: alert.trainServiceId,
        realtimeClassification: service?.realtimeClassification,
      });
    }
  };
  const openBoard = () =>
    navigate(Routes.LIVE, {
      screen: Routes.LIVE_MAIN,
      params: {
        stationFrom: journeyAlert?.originStationDetail,
        stationTo: journeyAlert?.destinationStationDetail,
      },
    });

  return (
    <Card>
      <Icon width={32} height={32} color={icon.primary} />
      <BodyText>{message}</BodyText>
      {linkText ? <PageLink label={linkText} url={redirectUrl} /> : null}
      {getServiceBulletins(service?.journeySequence.serviceBulletins).map((bulletin) => (
        <ServiceBulletin key={`${bulletin.title} ${bulletin.description}`} bulletin={bulletin} />
      ))}
      {alert.std && (
        <>
          {service && <AlertService alert={alert} onPress={openCallingPoints} />}
          <BodyText>{formatMessage('journeyAlert.subtitle')}</BodyText>
          {service && (
            <CaretButton
              icon={<Live width={24} height={24} color={icon.secondary} />}
              label={formatMessage('journeyAlert.liveBoard')}
              accessibilityLabel={formatMessage('journeyAlert.liveBoard.sr')}
              onPress={openBoard}
            />
          )}
        </>
      )}
      <PauseControls alert={alert} journeyAlert={journeyAlert} journeyAlerts={journeyAlerts} />
      {alert.alertType === JourneyAlertType.TIMETABLE_CHANGE && (
        <TimetableChangeHelp alert={alert} service={service} />
      )}
    </Card>
  );
};
