import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { AnalyticsContentTypes, EventsAnalytics } from '@/config/analyticsNames';
import { PASSENGER_ASSIST_PROHIBIT_MIN_MINUTES_AHEAD } from '@/config/assistedTravel';
import { ServiceTime } from '@/model/ServiceTime';
import { useAnalytics } from '@/services/telemetry/useAnalytics';
import type { PreviousAssistedJourney, UP3Leg } from '../assistanceRecords';
import { convertJourney } from '../booking/createUP3Journey';
import { leavesBefore } from './assistanceServices';
import { findPreviousService } from './travelAssistMatchService';
import { isInOrder } from './useChosenTrain';

/** Why the customer has to look for the train themselves. */
export interface Obstacle {
  readonly selectedJourney: PreviousAssistedJourney;
  readonly hasNotFoundService: boolean;
  readonly isTooEarlyService?: boolean;
}

interface PreviousChoiceOptions {
  /** "yyyy-MM-dd" */
  readonly day?: string;
  /** For the way back. */
  readonly outwardJourney?: readonly UP3Leg[];
  readonly onFound: (legs: readonly UP3Leg[]) => void;
  readonly onObstacle: (obstacle: Obstacle) => void;
}

/** Finds the trains of an earlier journey on the chosen day; the last press counts. */
export const usePreviousChoice = ({
  day = '',
  outwardJourney,
  onFound,
  onObstacle,
}: PreviousChoiceOptions) => {
  const { sendEvent } = useAnalytics();
  const awaited = useRef<PreviousAssistedJourney>(undefined);
  const [isSearching, setIsSearching] = useState(false);

  useFocusEffect(
    useCallback(
      () => () => {
        awaited.current = undefined;
        setIsSearching(false);
      },
      [],
    ),
  );

  const choose = async (selectedJourney: PreviousAssistedJourney) => {
    awaited.current = selectedJourney;
    setIsSearching(true);
    const service = await findPreviousService(selectedJourney, day);
    const soon = ServiceTime.now().plus({ minutes: PASSENGER_ASSIST_PROHIBIT_MIN_MINUTES_AHEAD });
    const isTooEarlyService = service && leavesBefore(service, soon);
    const isUsable =
      service && !isTooEarlyService && isInOrder(service, outwardJourney, Boolean(outwardJourney));
    const legs = isUsable
      ? await convertJourney({ journey: service }).catch(() => undefined)
      : undefined;
    if (awaited.current !== selectedJourney) {
      return;
    }
    awaited.current = undefined;
    sendEvent(AnalyticsContentTypes.PASSENGER_ASSIST, EventsAnalytics.PREVIOUS_JOURNEY_SELECTED);
    if (legs) {
      onFound(legs);
    } else {
      const hasNotFoundService = !service || Boolean(isUsable);
      onObstacle({ selectedJourney, hasNotFoundService, isTooEarlyService });
    }
  };
  return { choose, isSearching };
};
