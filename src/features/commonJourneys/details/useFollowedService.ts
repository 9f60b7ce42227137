/*
 * Follows one service through repeated fetches of its list. The first match is found by
 * serviceIdentity or else by itemKey, then copied into local state, and from then on it is looked
 * up by its own identity. A fetch starts when the screen gains focus or the key changes.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { getRealTimeJourneyUniqueKey } from '@/model/live/journeyTexts';
import type { LiveService, TimeText } from '@/model/live/records';
import { shallowEqual, useDispatch, useSelector } from '@/store/hooks';
import { fetchCommonJourney } from '../fetchCommonJourney';
import { getCommonJourneyJourneysItemLoading, getCommonJourneysItem } from '../selectors';
import { showJourney } from '../shownJourneys';
import type { CommonJourneyDetailsParameters } from './detailsParameters';
import { identifyService } from './identifyService';

/** The chosen service, kept up to date; its last state remains once the back end no longer lists it. */
export const useFollowedService = ({
  realtimeJourney,
  realtimeJourneyUniqueKey,
  itemKey,
  serviceIdentity,
}: CommonJourneyDetailsParameters) => {
  const dispatch = useDispatch();
  const { from = {}, to = {}, departureTime } = realtimeJourney;
  const uniqueKey =
    realtimeJourneyUniqueKey ?? `${getRealTimeJourneyUniqueKey({ from, to })}-${departureTime}`;
  const { outwardJourney: services = [], generatedTime } = useSelector(
    (state) => getCommonJourneysItem(state, uniqueKey),
    shallowEqual,
  );
  const isLoading = useSelector((state) => getCommonJourneyJourneysItemLoading(state, uniqueKey));

  const [held, setHeld] = useState<{ service: LiveService; readAt: TimeText }>();
  // Once a service is held, its identity wins over the parameters. If the list shifts and position
  // 2 now has another train, the held one is still followed.
  const identity = held ? identifyService(held.service) : serviceIdentity;
  const service = identity
    ? services.find((listed) => identifyService(listed) === identity)
    : services[itemKey];
  // Setting state while rendering makes React render again at once. The comparison stops the loop,
  // and a service that has left the list skips this, so held keeps its last state and readAt.
  if (service && service !== held?.service) {
    setHeld({ service, readAt: generatedTime });
  }

  // An effect event reads the latest held and journey without making them dependencies, so new
  // results do not start another fetch.
  const fetch = useEffectEvent(() => {
    dispatch(
      fetchCommonJourney({
        uniqueKey,
        journey: { ...realtimeJourney, from, to },
        departTime: departureTime,
        adult: 1,
        child: 0,
        isRefreshing: held !== undefined,
      }),
    );
  });
  useFocusEffect(
    useCallback(() => {
      fetch();
      return showJourney(uniqueKey);
    }, [uniqueKey]),
  );

  return { ...held, isLoading };
};
