import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BaseText } from '@/components/text/BaseText';
import { MAX_ALERTS_NUM } from '@/config/journeyAlerts';
import { Routes } from '@/config/routes';
import { useJourneyAlerts } from '@/features/journeyAlerts/useAlerts';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { navigate } from '@/services/navigation';
import { useSession } from '@/services/session/useSession';
import { BellFilled } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import type { CommonJourneyDetailsParameters } from './detailsParameters';

type CreateAlertButtonProps = Pick<CommonJourneyDetailsParameters, 'realtimeJourney'>;

/** For signed-in customers; they can have a limited number of alerts. */
export const CreateAlertButton = ({
  realtimeJourney: { from, to, departureTime },
}: CreateAlertButtonProps) => {
  const formatMessage = useFormatMessage();
  const { customerId, isAuthenticated } = useSession();
  const { alerts = [], isLoading } = useJourneyAlerts(customerId);
  if (!isAuthenticated || isLoading) {
    return null;
  }

  const isLimitReached = alerts.length >= MAX_ALERTS_NUM;
  const label = formatMessage('journeyAlerts.createAlert');
  const date = departureTime ? new ServiceTime(departureTime).toDate() : undefined;
  const createAlert = () =>
    navigate(Routes.CREATE_ALERT_NAVIGATION, {
      screen: Routes.CREATE_ALERT_DAYS,
      params: {
        journeyAlertForm: undefined,
        departingStation: from,
        arrivalStation: to,
        date,
        time: date,
        isReturnForm: false,
      },
    });
  return (
    <>
      {isLimitReached && (
        <Text>{formatMessage('manageAlert.limitReached', { maxAlertNum: MAX_ALERTS_NUM })}</Text>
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

const Text = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.md,
}));
