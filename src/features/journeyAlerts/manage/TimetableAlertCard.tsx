import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { Alert } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { getFirstTrains } from '../firstTrains';
import type { TimetableAlert } from '../records';
import { AlertCard } from './AlertCard';
import { AlertFacts, Divider } from './AlertFacts';
import { DeleteAlert } from './DeleteAlert';
import { getSpokenAlert } from './getSpokenAlert';

interface TimetableAlertCardProps {
  alert: TimetableAlert;
  isOpen: boolean;
  onToggle: () => void;
  isDeleting: boolean;
  onDelete: () => void;
}

export const TimetableAlertCard = ({ alert, ...card }: TimetableAlertCardProps) => {
  const formatMessage = useFormatMessage();
  const origin = alert.originStationDetail?.name;
  const destination = alert.destinationStationDetail?.name;
  const times = getFirstTrains(alert);
  const day = new ServiceTime(alert.departure_date).format('eee d MMM yyyy');
  return (
    <AlertCard
      Icon={Alert}
      origin={origin}
      destination={destination}
      srLabel={getSpokenAlert(formatMessage, alert, day)}
      isOpen={card.isOpen}
      onToggle={card.onToggle}
    >
      <AlertFacts times={times} days={day} channels={alert} />
      <Divider />
      <Row>
        <DeleteAlert
          origin={origin}
          destination={destination}
          isDeleting={card.isDeleting}
          onDelete={card.onDelete}
        />
      </Row>
    </AlertCard>
  );
};

const Row = styled.View({ flexDirection: 'row' });
