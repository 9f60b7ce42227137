import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { useNoWayBack } from '@/components/forms/useNoWayBack';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { APIErrorMessage } from '@/config/apiErrors';
import type { DaysOfWeek } from '@/config/dates';
import type { Routes } from '@/config/routes';
import { getNotificationSettings } from '@/features/account/preferences/requests';
import { getChosenChannels } from '@/features/journeyAlerts/requests';
import { useCreateMissingAlert } from '@/features/journeyAlerts/useAlertChanges';
import { useSaveChannels } from '@/features/journeyAlerts/useSaveChannels';
import { VandroError } from '@/services/gateway/VandroError';
import { useSession } from '@/services/session/useSession';
import { createQueue } from '@/services/tasks/createQueue';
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

/** Whoever goes back and changes the journey while it is being stored gets the later trains, however slow the first are. */
const inTurn = createQueue();

/** Stores the alert and then the journey. The next try repeats only what is not stored yet. */
export const useSaveJourney = ({ ocdrFavoriteJourneyPayload: body, selectedServices }: Answers) => {
  const { customerId } = useSession();
  const showFailure = useFailureAlert();
  const signInAgain = useSignInAgain();
  const { createMissingAlert } = useCreateMissingAlert();
  const saveChannels = useSaveChannels();

  const storeAll = async ({ hasAlert, isWithStations }: AlertChoice) => {
    if (!customerId) {
      throw new VandroError(APIErrorMessage.UNKNOWN);
    }
    const { channels, isPreferenceMissing } = await readChannels(customerId);
    if (isPreferenceMissing) {
      await saveChannels(customerId, channels).catch(() => showFailure(APIErrorMessage.UNKNOWN));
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
  };
  const task = useTask((choice: AlertChoice) => inTurn(() => storeAll(choice)), {
    isStep: true,
    onDone: closeOneClickForm,
    onFailed: async (failure) =>
      (await signInAgain()) ||
      showFailure(failure instanceof VandroError ? failure.message : APIErrorMessage.UNKNOWN),
  });
  // A new one that was changed meanwhile would be there twice.
  useNoWayBack(task.isRunning && body.journeyId === null);
  return task;
};
