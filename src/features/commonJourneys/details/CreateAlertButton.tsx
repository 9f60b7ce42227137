import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BodyText } from '@/components/text/presets';
import { MAX_ALERTS_NUM } from '@/config/journeyAlerts';
import { Routes } from '@/config/routes';
import { useJourneyAlerts } from '@/features/journeyAlerts/useAlerts';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import type { TimeText } from '@/model/live/records';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { BellFilled } from '@/theme/icons/alerts';
import type { CommonJourneyDetailsParameters } from './detailsParameters';

type CreateAlertButtonProps = Pick<CommonJourneyDetailsParameters, 'realtimeJourney'> & {
  /** When the service is to leave, a London time in the back end's format. */
  departure?: TimeText;
};

/** For signed-in customers; they can have a limited number of alerts. */
export const CreateAlertButton = ({
  realtimeJourney: { from, to },
  departure,
}: CreateAlertButtonProps) => {
  const formatMessage = useFormatMessage();
  const { customerId, isAuthenticated } = useSession();
  const { alerts = [], isLoading } = useJourneyAlerts(customerId);
  if (!isAuthenticated || isLoading) {
    return null;
  }

  const isLimitReached = alerts.length >= MAX_ALERTS_NUM;
  const label = formatMessage('journeyAlerts.createAlert');
  const [date, time] = departure?.split('T') ?? [];
  const createAlert = () =>
    navigate(Routes.CREATE_ALERT_NAVIGATION, {
      screen: Routes.CREATE_ALERT_DAYS,
      params: {
        departingStation: from,
        arrivalStation: to,
        date,
        time: time?.slice(0, 5),
      },
    });
  return (
    <>
      {isLimitReached && (
        <BodyText>
          {formatMessage('manageAlert.limitReached', { maxAlertNum: MAX_ALERTS_NUM })}
        </BodyText>
      )}
      <PrimaryButton
        icon={BellFilled}
        aria-label={label}
        disabled={isLimitReached}
        onPress={createAlert}
      >
        {label}
      </PrimaryButton>
    </>
  );
};
