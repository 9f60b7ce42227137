import { usePreventRemove } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useState } from 'react';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { BaseText } from '@/components/text/BaseText';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { styled } from '@/theme/styled';
import { getChannels, getPreference, preferenceTexts } from '../alertChannels';
import { AlertFormScreen } from '../form/AlertFormScreen';
import { AlertSummary } from '../form/AlertSummary';
import { putNotificationPreference } from '../requests';
import { getClock, getDeparture } from '../trains/journeyTimes';
import { useCreateJourneyAlert } from '../useAlertChanges';
import { useSaveFailure } from '../useSaveFailure';
import type { CreateAlertParameters } from './createAlertParameters';

type SummaryProps = NativeStackScreenProps<
  CreateAlertParameters,
  typeof Routes.CREATE_ALERT_SUMMARY
>;

/** All answers, before the alert is created. */
export const Summary = ({ navigation, route: { params } }: SummaryProps) => {
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { createJourneyAlert } = useCreateJourneyAlert();
  const showFailure = useSaveFailure();
  const [isSending, setIsSending] = useState(false);
  const { journeyAlertForm: form, notificationPreference } = params;
  const { preference } = form;
  const [journey] = form.journeys;

  // From an earlier question the customer could create the alert again. Closing the form is no danger.
  usePreventRemove(isSending, ({ data: { action } }) => {
    if (action.type !== 'GO_BACK' && action.type !== 'POP') {
      navigation.dispatch(action);
    }
  });

  const submit = async () => {
    setIsSending(true);
    try {
      const channels = getChannels(preference);
      if (customerId) {
        await putNotificationPreference(customerId, channels);
      }
      await createJourneyAlert(form);
      if (navigation.isFocused()) {
        // Nothing to go back to: the same alert would be created again.
        navigation.reset({
          index: 0,
          routes: [
            {
              name: Routes.CREATE_ALERT_CONFIRMATION,
              params: { journeyAlertForm: form, notificationPreference: channels },
            },
          ],
        });
      }
    } catch (error) {
      showFailure(error);
    }
    setIsSending(false);
  };

  const edit =
    (
      step:
        | typeof Routes.CREATE_ALERT_DAYS
        | typeof Routes.CREATE_ALERT_JOURNEY
        | typeof Routes.CREATE_ALERT_PREFERENCE
        | typeof Routes.CREATE_ALERT_TYPES,
    ) =>
    () => {
      if (!isSending) {
        navigation.navigate(
          step,
          { mode: 'edit-create', journeyAlertForm: form, notificationPreference },
          { pop: true },
        );
      }
    };

  return (
    <AlertFormScreen
      title={formatMessage('createAlert.summaryScreen.screenTitle')}
      step={1}
      button={
        <PrimaryButton
          accessibilityLabel={formatMessage('createAlert.summary.submit.sr')}
          loading={isSending}
          disabled={isSending}
          onPress={submit}
        >
          {formatMessage('createAlert.summary.submit')}
        </PrimaryButton>
      }
    >
      <AlertSummary
        originStationName={journey?.origin.station?.name}
        destinationStationName={journey?.destination.station?.name}
        journeyTimes={form.journeys.map((chosen) => getClock(getDeparture(chosen)))}
        daysOfWeek={form.daysOfWeek}
        disruptionsOnly={form.disruptionsOnly}
        preference={preference && formatMessage(preferenceTexts[preference])}
        onEditJourney={edit(Routes.CREATE_ALERT_JOURNEY)}
        onEditDays={edit(Routes.CREATE_ALERT_DAYS)}
        onEditPreference={
          getPreference(notificationPreference) ? undefined : edit(Routes.CREATE_ALERT_PREFERENCE)
        }
        onEditType={edit(Routes.CREATE_ALERT_TYPES)}
      />
      <Agreement>{formatMessage('createAlert.summary.agreement')}</Agreement>
    </AlertFormScreen>
  );
};

const Agreement = styled(BaseText)(({ theme }) => ({
  color: theme.semantic.text.secondary,
  fontSize: theme.fontSizes.md,
}));
