import { useState } from 'react';
import { useSignInAgain } from '@/components/forms/useSignInAgain';
import { useRedrawAfterAMinute } from '@/components/status/useRedrawAfterAMinute';
import type { FoundJourney } from '@/features/journeyAlerts/trains/getPassengerAssistServices';
import { getArrival, getDeparture } from '@/features/journeyAlerts/trains/journeyTimes';
import type { MessageId } from '@/i18n/dictionary';
import { useFormatMessage } from '@/i18n/useFormatMessage';
import { ServiceTime } from '@/model/ServiceTime';
import { showSystemAlert } from '@/platform/systemAlert';
import { createQueue } from '@/services/tasks/createQueue';
import { useTask } from '@/services/tasks/useTask';
import type { UP3Leg } from '../assistanceRecords';
import { convertJourney } from '../booking/createUP3Journey';
import { leavesBefore } from './assistanceServices';
import { getEnd, getStart } from './legTimes';

type Legs = readonly UP3Leg[] | null | undefined;

/** The outward train has to arrive before the return leaves. */
export const isInOrder = (service: FoundJourney, otherJourney: Legs, isReturn: boolean) => {
  const own = isReturn ? getDeparture(service) : getArrival(service);
  const other = isReturn ? getEnd(otherJourney).time : getStart(otherJourney).time;
  if (!own || !other) {
    return true;
  }
  return isReturn ? new ServiceTime(own) >= other : new ServiceTime(own) < other;
};

interface ChosenTrainOptions {
  readonly isReturn: boolean;
  /** The journey there, for the way back, and the reverse. */
  readonly otherJourney: Legs;
  readonly useJourneyTimeFallback?: boolean;
  readonly needsAllTimes?: boolean;
  /** Whether the press saves the train, so that it counts although the customer leaves the screen meanwhile. */
  readonly isSaved?: boolean;
  /** Gets the train as a booking holds it. */
  readonly onConverted: (legs: readonly UP3Leg[]) => unknown;
}

/** Trains that are saved, from whatever screen: the one chosen last has to be saved last. */
const inTurn = createQueue();

/** The train that the customer has chosen in a `JourneyForm`. */
export const useChosenTrain = ({
  isReturn,
  otherJourney,
  isSaved = false,
  onConverted,
  ...conversion
}: ChosenTrainOptions) => {
  const formatMessage = useFormatMessage();
  const signInAgain = useSignInAgain();
  const [service, setService] = useState<FoundJourney>();
  // Trains leave while the customer chooses.
  useRedrawAfterAMinute();

  const screen = isReturn ? 'editReturnDetailsScreen' : 'editOutwardDetailsScreen';
  const showAlert = (reason: MessageId) =>
    showSystemAlert(formatMessage(`${screen}.alert.heading`), formatMessage(reason));
  const prepare = (journey: Parameters<typeof convertJourney>[0]) =>
    isSaved ? inTurn(() => convertJourney(journey)) : convertJourney(journey);
  const { run: convert, isRunning } = useTask(prepare, {
    isStep: !isSaved,
    isAlwaysTold: isSaved,
    onDone: onConverted,
    onFailed: async (failure) =>
      (await signInAgain((failure as Error).cause ?? failure)) ||
      showAlert(`${screen}.alert.journeyMessage`),
  });

  return {
    /** For the form. */
    choice: { onJourneySelected: setService, onJourneyCleared: () => setService(undefined) },
    isChosen: Boolean(service?.legs.length && !leavesBefore(service)),
    isConverting: isRunning,
    proceed: () => {
      if (!service?.legs.length) {
        return;
      }
      if (leavesBefore(service)) {
        setService(undefined);
        showAlert('planScreen.booking.journey.serviceInThePast');
      } else if (isInOrder(service, otherJourney, isReturn)) {
        convert({ journey: service, ...conversion });
      } else {
        showAlert(`${screen}.alert.dateMessage`);
      }
    },
  };
};
