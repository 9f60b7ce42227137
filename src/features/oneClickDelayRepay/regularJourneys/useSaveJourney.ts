import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { APIErrorMessage } from '@/config/apiErrors';
import type { DaysOfWeek } from '@/config/dates';
import type { Routes } from '@/config/routes';
import { getNotificationSettings } from '@/features/account/preferences/requests';
import { getChosenChannels, putNotificationPreference } from '@/features/journeyAlerts/requests';
import { useCreateMissingAlert } from '@/features/journeyAlerts/useAlertChanges';
import { VandroError } from '@/services/gateway/VandroError';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import type { RegularJourneyParameters } from '../oneClickParameters';
import { closeOneClickForm } from '../openOneClickHome';
import { saveRegularJourney } from './saveRegularJourney';

export interface AlertChoice {
  readonly hasAlert: boolean;
  readonly isWithStations: boolean;
}

type Answers = RegularJourneyParameters[typeof Routes.OCDR_JOURNEY_ALERTS];

/** The channels of journey alerts and those of claims count alike; without any, the alert uses both. */
const readChannels = async (customerId: number) => {
  const [own, claims] = await Promise.all([
    getChosenChannels(customerId).catch(() => undefined),
    getNotificationSettings(customerId).catch(() => undefined),
  ]);
  const isEmail = Boolean(own?.isEmailNotification || claims?.autoDelayRepayEmail);
  const isApp = Boolean(own?.isCloudMessageNotification || claims?.autoDelayRepayApp);
  const isNone = !isEmail && !isApp;
  return {
    channels: {
      isEmailNotification: isEmail || isNone,
      isCloudMessageNotification: isApp || isNone,
    },
    /** A preference that could not be read is not replaced. */
    isPreferenceMissing: own && !own.isEmailNotification && !own.isCloudMessageNotification,
  };
};

/** Stores the alert and then the journey. The next try repeats only what is not stored yet. */
export const useSaveJourney = ({ ocdrFavoriteJourneyPayload: body, selectedServices }: Answers) => {
  const { customerId } = useSession();
  const showFailure = useFailureAlert();
  const signInAgain = useSignInAgain();
  const { createMissingAlert } = useCreateMissingAlert();

  return useTask(
    async ({ hasAlert, isWithStations }: AlertChoice) => {
      if (!customerId) {
        throw new VandroError(APIErrorMessage.UNKNOWN);
      }
      const { channels, isPreferenceMissing } = await readChannels(customerId);
      if (isPreferenceMissing) {
        await putNotificationPreference(customerId, channels).catch(() =>
          showFailure(APIErrorMessage.UNKNOWN),
        );
      }
      if (hasAlert) {
        await createMissingAlert({
          ...channels,
          alertForever: true,
          alertFrom: null,
          alertTo: null,
          cocsCustomerId: customerId,
          disruptionsOnly: !isWithStations,
          journeys: selectedServices,
          daysOfWeek: body.daysOfWeek.map((day) => day.toUpperCase() as DaysOfWeek),
          origin: body.originCRS,
          destination: body.destinationCRS,
          departureTime: body.services[0]?.time,
        });
      }
      await saveRegularJourney(customerId, body);
    },
    {
      isStep: true,
      onDone: closeOneClickForm,
      onFailed: async (failure) =>
        (await signInAgain()) ||
        showFailure(failure instanceof VandroError ? failure.message : APIErrorMessage.UNKNOWN),
    },
  );
};
