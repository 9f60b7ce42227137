import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { CaretButton } from '@/components/buttons/CaretButton';
import { SecondaryButton } from '@/components/buttons/SecondaryButton';
import { Screen } from '@/components/layout/Screen';
import { BaseText } from '@/components/text/BaseText';
import { SecondaryText } from '@/components/text/presets';
import { MAX_ALERTS_NUM } from '@/config/journeyAlerts';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { Tick } from '@/theme/icons/alerts';
import { styled } from '@/theme/styled';
import { useTheme } from '@/theme/ThemeProvider';
import { openAlerts } from '../openAlerts';
import { useJourneyAlerts } from '../useAlerts';
import type { CreateAlertParameters } from './createAlertParameters';

type ConfirmationProps = NativeStackScreenProps<
  CreateAlertParameters,
  typeof Routes.CREATE_ALERT_CONFIRMATION
>;

export const Confirmation = ({ navigation, route: { params } }: ConfirmationProps) => {
  const formatMessage = useFormatMessage();
  const { positive } = useTheme().semantic.icon;
  const { customerId } = useSession();
  const { alerts = [], isLoading } = useJourneyAlerts(customerId);
  const { journeyAlertForm: form, notificationPreference } = params;
  const isLimitReached = alerts.length >= MAX_ALERTS_NUM;

  const createReturnAlert = () =>
    navigation.reset({
      index: 0,
      routes: [
        {
          name: Routes.CREATE_ALERT_DAYS,
          params: {
            departingStation: form.destinationStation,
            arrivalStation: form.originStation,
            date: form.departureDate,
            isReturnForm: true,
            notificationPreference,
          },
        },
      ],
    });

  return (
    <Screen
      title={formatMessage('createAlert.confirmationScreen.screenTitle')}
      onGoBack={() => openAlerts(Routes.JOURNEY_ALERTS)}
    >
      <Badge>
        <Tick width={24} height={24} color={positive} />
      </Badge>
      <Heading role="heading">
        {formatMessage('createAlert.confirmationScreen.screenHeading')}
      </Heading>
      {!form.isReturnForm && !isLoading && (
        <>
          {isLimitReached && (
            <SecondaryText>
              {formatMessage('manageAlert.limitReached', { maxAlertNum: MAX_ALERTS_NUM })}
            </SecondaryText>
          )}
          <SecondaryButton
            accessibilityLabel={formatMessage(
              'createAlert.confirmationScreen.returnAlertButton.sr',
            )}
            disabled={isLimitReached}
            onPress={createReturnAlert}
          >
            {formatMessage('createAlert.confirmationScreen.returnAlertButton')}
          </SecondaryButton>
        </>
      )}
      <SecondaryText>{formatMessage('createAlert.confirmationScreen.instruction')}</SecondaryText>
      <CaretButton
        label={formatMessage('createAlert.confirmationScreen.viewAlertsButton')}
        accessibilityLabel={formatMessage('createAlert.confirmationScreen.viewAlertsButton.sr')}
        onPress={() => openAlerts(Routes.MANAGE_JOURNEY_ALERTS, { notificationPreference })}
      />
    </Screen>
  );
};

const Badge = styled.View(({ theme }) => ({
  alignSelf: 'center',
  alignItems: 'center',
  justifyContent: 'center',
  width: 38,
  height: 38,
  borderRadius: 19,
  backgroundColor: theme.semantic.background.banner.positive,
}));

const Heading = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.primary,
  fontSize: theme.fontSizes.lg,
  fontWeight: 500,
  textAlign: 'center',
}));
