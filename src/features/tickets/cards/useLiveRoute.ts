import { useRef } from 'react';
import { Config } from '@/config/Config';
import { Routes } from '@/config/routes';
import type { AddCommonJourneyModalHandle } from '@/features/commonJourneys/AddCommonJourneyModal';
import { addCommonJourney } from '@/features/commonJourneys/commonJourneysWidgetSlice';
import { getPinnedCommonJourneys } from '@/features/commonJourneys/selectors';
import type { StationRecord } from '@/model/Station';
import { navigate } from '@/services/navigation';
import { dispatch, store } from '@/store/handle';

const isPinned = (from: StationRecord, to: StationRecord) =>
  getPinnedCommonJourneys(store.getState()).some(
    (journey) => journey.from.crs === from.crs && journey.to.crs === to.crs,
  );

const hasRoom = () =>
  getPinnedCommonJourneys(store.getState()).length < Config.maxPinCommonJourneys;

/**
 * Shows the trains of a ticket's route on Home, where it is pinned if there is room. The modal, which the card
 * has to render, asks for the station where the ticket names a group of them. With `isBothWays`, the way
 * back counts as the same route.
 */
export const useLiveRoute = ({ isBothWays = false } = {}) => {
  const modal = useRef<AddCommonJourneyModalHandle>(null);

  const openLiveRoute = (from?: StationRecord, to?: StationRecord) => {
    if (!from || !to) {
      return;
    }
    const isKnown = isPinned(from, to) || (isBothWays && isPinned(to, from));
    const isNew = !isKnown && hasRoom();
    if (isNew && (from.isGroupStation || to.isGroupStation)) {
      modal.current?.onActivateModalWithParameters(from, to, true);
      return;
    }
    if (isNew) {
      dispatch(addCommonJourney({ from, to }, false));
    }
    navigate(Routes.HOME, { screen: Routes.HOME_MAIN, params: { scrollToCommonJourneys: true } });
  };

  return { modal, openLiveRoute };
};
