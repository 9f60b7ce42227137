import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import { FormStep } from '@/components/forms/FormStep';
import { useFormDraft } from '@/components/forms/useFormDraft';
import { useNoWayBack } from '@/components/forms/useNoWayBack';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { SecondaryText } from '@/components/text/presets';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { getChannels, getPreference, preferenceTexts } from '../alertChannels';
import { AlertSummary } from '../form/AlertSummary';
import { closeAlertForm } from '../openAlerts';
import { getClock, getDeparture } from '../trains/journeyTimes';
import { useCreateJourneyAlert } from '../useAlertChanges';
import { useSaveChannels } from '../useSaveChannels';
import { useSaveFailure } from '../useSaveFailure';
import { type CreateAlertParameters, createAlertFlow } from './createAlertParameters';
import { useChannelsOfAll } from './useChannelsOfAll';

type SummaryProps = NativeStackScreenProps<
  CreateAlertParameters,
  typeof Routes.CREATE_ALERT_SUMMARY
>;

/** All answers, before the alert is created. */
export const Summary = (props: SummaryProps) => {
  const { navigation, route } = props;
  const formatMessage = useFormatMessage();
  const { customerId } = useSession();
  const { createJourneyAlert } = useCreateJourneyAlert();
  const showFailure = useSaveFailure();
  const signInAgain = useSignInAgain();
  const { draft: form, edit } = useFormDraft(props, createAlertFlow);
  const channelsOfAll = useChannelsOfAll(route.params);
  const saveChannels = useSaveChannels();
  const { isPreferenceAsked } = form;
  const preference = (!isPreferenceAsked && getPreference(channelsOfAll)) || form.preference;
  const [journey] = form.journeys;

  const { run: submit, isRunning: isSending } = useTask(
    async () => {
      const channels = getChannels(preference);
      if (isPreferenceAsked) {
        await saveChannels(customerId, channels);
      }
      await createJourneyAlert({ ...form, preference });
      return channels;
    },
    {
      isStep: true,
      // Nothing to go back to: the same alert would be created again.
      onDone: (channels) =>
        navigation.reset({
          index: 0,
          routes: [
            {
              name: Routes.CREATE_ALERT_CONFIRMATION,
              params: { journeyAlertForm: form, notificationPreference: channels },
            },
          ],
        }),
      onFailed: async (failure) => (await signInAgain()) || showFailure(failure),
    },
  );

  useNoWayBack(isSending);

  const editUnlessSending = (step: keyof CreateAlertParameters) => () => {
    if (!isSending) {
      edit(step);
    }
  };

  return (
    <FormStep
      title={formatMessage('createAlert.summaryScreen.screenTitle')}
      progress={1}
      onClose={closeAlertForm}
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
        onEditJourney={editUnlessSending(Routes.CREATE_ALERT_JOURNEY)}
        onEditDays={editUnlessSending(Routes.CREATE_ALERT_DAYS)}
        onEditPreference={
          isPreferenceAsked ? editUnlessSending(Routes.CREATE_ALERT_PREFERENCE) : undefined
        }
        onEditType={editUnlessSending(Routes.CREATE_ALERT_TYPES)}
      />
      <SecondaryText>{formatMessage('createAlert.summary.agreement')}</SecondaryText>
    </FormStep>
  );
};
