import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { TransparentButton } from '@/components/buttons/TransparentButton';
import { BodyText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { Alert, AlertPaused } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { getAlertDays, nameDays } from '../alertDays';
import type { AlertsParameters } from '../alertsParameters';
import { getFirstTrains } from '../firstTrains';
import type { AlertMute, DisruptionAlert } from '../records';
import { AlertCard } from './AlertCard';
import { AlertFacts, Divider } from './AlertFacts';
import { DeleteAlert } from './DeleteAlert';
import { getSpokenAlert } from './getSpokenAlert';
import { PauseState } from './PauseState';

interface DisruptionAlertCardProps {
  alert: DisruptionAlert;
  isOpen: boolean;
  onToggle: () => void;
  isDeleting: boolean;
  onDelete: () => void;
  onReactivate: (mute: AlertMute) => void;
}

export const DisruptionAlertCard = ({
  alert,
  isOpen,
  onToggle,
  isDeleting,
  onDelete,
  onReactivate,
}: DisruptionAlertCardProps) => {
  const formatMessage = useFormatMessage();
  const navigation = useNavigation<NavigationProp<AlertsParameters>>();
  const { disruptionAlertId, mutes = [] } = alert;
  const [mute] = mutes;
  const origin = alert.originStationDetail?.name;
  const destination = alert.destinationStationDetail?.name;
  const times = getFirstTrains(alert);
  const days =
    nameDays(formatMessage, getAlertDays(alert)) || formatMessage('manageAlert.weekdays');

  return (
    <AlertCard
      Icon={mute ? AlertPaused : Alert}
      origin={origin}
      destination={destination}
      srLabel={getSpokenAlert(formatMessage, alert, days)}
      isOpen={isOpen}
      onToggle={onToggle}
    >
      <AlertFacts times={times} days={days} channels={alert} />
      {alert.isStationAlert && (
        <BodyText>
          {formatMessage('manageAlert.stationAlertMessage', { origin, destination })}
        </BodyText>
      )}
      <Divider />
      <PauseState
        mute={mute}
        question={formatMessage('manageAlert.reactivateMessage', { origin, destination })}
        isDisabled={isDeleting}
        onPause={() => navigation.navigate(Routes.PAUSE_JOURNEY_ALERT, { disruptionAlertId })}
        onReactivate={onReactivate}
      />
      <Divider />
      <Row>
        <DeleteAlert
          origin={origin}
          destination={destination}
          isDeleting={isDeleting}
          onDelete={onDelete}
        />
        <TransparentButton
          paddingHorizontal={0}
          accessibilityLabel={formatMessage('manageAlert.editAlert.sr')}
          disabled={isDeleting}
          onPress={() =>
            navigation.navigate(Routes.EDIT_ALERT_NAVIGATION, {
              screen: Routes.EDIT_ALERT,
              params: { disruptionAlertId },
            })
          }
        >
          {formatMessage('manageAlert.editAlert')}
        </TransparentButton>
      </Row>
    </AlertCard>
  );
};

const Row = styled.View({
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
});
