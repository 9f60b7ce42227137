/*
 * Turns the reviewed answers into one submit action and decides what the customer hears of its
 * outcome. A press either sends at once or asks first, depending on whether an earlier try may
 * have arrived. Sending checks the train, saves the profile if wanted, and then books; the task
 * hands the result to `onDone` or `onFailed`. A failure with unknown outcome is kept in
 * `unanswered`, which decides what the next press does.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useFailureAlert } from '@/components/forms/useFailureAlert';
import { hasSignInExpired, useSignInAgain } from '@/components/forms/useSignInAgain';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { MIXPANEL_PROPERTY } from '@/config/productAnalyticsNames';
import { Routes } from '@/config/routes';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { showSystemAlert } from '@/platform/systemAlert';
import { isRefused, wasOffline } from '@/services/gateway/gatewayError';
import { closeForms } from '@/services/openForms';
import { openInMenu } from '@/services/openInMenu';
import { useSession } from '@/services/session/useSession';
import { useTask } from '@/services/tasks/useTask';
import { sendEvent } from '@/services/telemetry/useAnalytics';
import { mixpanelSendIncrementProperty } from '@/services/telemetry/useMixpanel';
import type { UP3Leg } from '../assistanceRecords';
import { useChangeFailure, useFailureTitle } from '../booked/useChangeFailure';
import { convertProfileToAssistedBookingForm } from '../conversions';
import { hasLeft } from '../journeys/assistanceServices';
import type { AccessibilityProfile } from '../profile/AccessibilityProfile';
import { useAccessibilityProfile } from '../profile/useAccessibilityProfile';
import { useCreateA11yProfile } from '../profile/useProfileChanges';
import { getAccessibilityProfile } from '../requests';
import { toAssistanceFailure } from './assistanceFailure';
import { useCreateAssistedBooking } from './useCreateAssistedBooking';

interface WantedBooking {
  readonly profile: AccessibilityProfile;
  readonly outwardJourney: readonly UP3Leg[];
  readonly returnJourney: readonly UP3Leg[];
  readonly shouldSaveProfile?: boolean;
}

/** Books the help, and saves the needs before that if the customer wants it. */
export const useSubmitBooking = ({
  profile,
  outwardJourney,
  returnJourney,
  shouldSaveProfile = false,
}: WantedBooking) => {
  const formatMessage = useFormatMessage();
  const { isAuthenticated, customerId } = useSession();
  const { profile: known } = useAccessibilityProfile();
  const { createA11yProfile } = useCreateA11yProfile();
  const { createAssistedBooking } = useCreateAssistedBooking();
  const showFailure = useFailureAlert();
  const signInAgain = useSignInAgain();
  const showBookingFailure = useChangeFailure();
  const getFailureTitle = useFailureTitle();
  const navigation = useNavigation();
  // Compared as text, since equal answers may come in new objects. Any edit, such as help at the
  // arrival station only, gives another text and so counts as another request.
  const request = JSON.stringify([profile, outwardJourney, returnJourney]);
  /** The request that got no answer, and may have arrived. */
  const [unanswered, setUnanswered] = useState<string>();

  /** Who has signed in on the way may have a profile, which is not replaced. */
  const saveProfile = async () => {
    // Undefined means that the profile is not known, so it is read now. Any other value is taken
    // as the answer, and an empty one means there is nothing to overwrite.
    const saved = known === undefined ? await getAccessibilityProfile(customerId) : known;
    if (!saved) {
      await createA11yProfile(profile);
    }
  };

  // The key of the navigator that holds this screen. It picks out this very form among the open
  // ones, even if another of the same kind is open.
  const formKey = navigation.getState()?.key;
  const closeThisForm = () => closeForms(({ state }) => state?.key === formKey);

  const { run: send, isRunning: isSending } = useTask(
    async () => {
      // The form may have been open for hours.
      if (await hasLeft(outwardJourney)) {
        return 'left' as const;
      }
      sendEvent(AnalyticsContentTypes.PASSENGER_ASSIST, EventsAnalytics.SUBMITTED);
      if (shouldSaveProfile && isAuthenticated) {
        await saveProfile().catch(async (failure) => {
          // Without a connection or a valid sign-in the booking must not go on, so the failure
          // ends the whole task. Any other failure to save is only shown, and the help is booked
          // all the same.
          if (wasOffline(failure) || (await hasSignInExpired())) {
            throw toAssistanceFailure(failure);
          }
          showFailure(toAssistanceFailure(failure).message);
        });
      }
      return createAssistedBooking({
        ...convertProfileToAssistedBookingForm(profile),
        journeyDetails: { outwardJourney, returnJourney, pushNotify: profile.pushNotify === true },
      });
    },
    {
      onDone: (booking) => {
        // A train that has left is a result and not a failure, so it never counts as a request
        // that may have arrived.
        if (booking === 'left') {
          return showSystemAlert(
            getFailureTitle(),
            formatMessage('planScreen.booking.journey.serviceInThePast'),
          );
        }
        mixpanelSendIncrementProperty(MIXPANEL_PROPERTY.PA_REQUESTS, 1);
        // The customer may have moved on while the request was running. Opening the submitted
        // screen would then pull them away from what they are doing, so an alert tells them
        // instead.
        if (!navigation.isFocused()) {
          // What lies over the form stays; from the form itself the help could be booked again.
          closeThisForm();
          return showSystemAlert(formatMessage('requestSubmittedScreen.screenHeading'));
        }
        openInMenu(Routes.ASSISTED_TRAVEL, {
          screen: Routes.ASSIST_BOOKING_SUBMITTED,
          params: { sysId: booking?.sysId },
        })();
      },
      onFailed: async (failure) => {
        // Neither refused nor kept back for want of a connection, as when the answer is lost: the
        // booking may exist.
        const mayHaveArrived = !isRefused(failure) && !wasOffline(failure);
        if (mayHaveArrived) {
          setUnanswered(request);
        }
        // As a guest they could book the help, too, but not find it again.
        if (isAuthenticated && navigation.isFocused() && (await signInAgain())) {
          return;
        }
        if (isAuthenticated || !mayHaveArrived) {
          return showBookingFailure(failure);
        }
        showSystemAlert(getFailureTitle(), formatMessage('assistedTravel.mayHaveArrived'));
      },
      isAlwaysTold: true,
    },
  );

  const askBeforeSending = () =>
    showSystemAlert(
      formatMessage('assistedTravel.sendAgain.title'),
      formatMessage('assistedTravel.mayHaveArrived'),
      [
        { text: formatMessage('actionModal.link.leftButtonText'), isCancel: true },
        { text: formatMessage('assistedTravel.sendAgain.button'), onPress: send },
      ],
    );

  // Only the same request of a known customer is looked up before it is sent again.
  const isLookedUp = isAuthenticated && unanswered === request;
  // After a lost answer, a signed-in customer who changed nothing sends at once, as
  // `createAssistedBooking` looks for the booking itself. With an edited answer, or as a guest,
  // the press asks first. If no try is open, it simply sends.
  return { submit: unanswered && !isLookedUp ? askBeforeSending : send, isSending };
};
