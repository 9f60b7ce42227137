import { useEffect } from 'react';
import { DRC_STATE } from '@/config/digitalRailcards';
import { getCustomerDRCs } from '@/features/digitalRailcards/digitalRailcardsSlice';
import type { CustomerDRC } from '@/features/digitalRailcards/railcardRecords';
import { getTotalGeneralTicketRailcards } from '@/model/journeyPlan/passengers';
import { getCustomerId } from '@/services/session/sessionSlice';
import { dispatch, store } from '@/store/handle';
import { useSelector } from '@/store/hooks';
import type { RootState } from '@/store/state';
import {
  removeSeasonFlexiRailcard,
  setRailcard,
  setRailcards,
  setSeasonFlexiRailcard,
} from '../journeyPlannerOperations';
import { isValidOnSeasons } from '../options/seasonRailcards';
import type { RailcardSelection } from '../plannerChoices';
import { isDayOver } from './londonDates';

const isActive = ({ state, validUntil }: CustomerDRC) =>
  state === DRC_STATE.ACTIVE && !isDayOver(validUntil);

interface WithNumber {
  readonly saverDetails?: { readonly railcardNumber?: string };
}

const findByNumber = (railcards: readonly CustomerDRC[], selection?: WithNumber) =>
  railcards.find(({ railcardNumber }) =>
    Boolean(railcardNumber && railcardNumber === selection?.saverDetails?.railcardNumber),
  );

/** Whether what was chosen for a search is one of the customer's digital railcards, and no longer active. */
export const isFormerRailcard = (railcards: readonly CustomerDRC[], selection?: WithNumber) => {
  const railcard = findByNumber(railcards, selection);
  return railcard !== undefined && !isActive(railcard);
};

/**
 * The railcard that every search is to use, as long as it is valid. A customer whose sign-in has expired may have lent
 * the phone to somebody else.
 */
const getFavouriteRailcard = (state: RootState) =>
  getCustomerId(state) === null
    ? undefined
    : getCustomerDRCs(state).customerDRCs.find(
        (railcard) => railcard.isFavourite && isActive(railcard),
      );

const toSelection = (railcard: CustomerDRC): RailcardSelection => ({
  code: railcard.railcardCode,
  label: railcard.railcardName,
  isSeason: false,
  quantity: 1,
  saverDetails: {
    firstNames: railcard.primaryFirstName ?? undefined,
    surname: railcard.primaryLastName ?? undefined,
    railcardNumber: railcard.railcardNumber,
  },
});

/** Takes out what an earlier favourite has left, which may have expired. */
export const removeFormerFavourite = () => {
  const state = store.getState();
  const { generalTicket, seasonFlexiTicket } = state.journeyPlanner;
  const favourite = getFavouriteRailcard(state);
  const others = getCustomerDRCs(state).customerDRCs.filter(({ id }) => id !== favourite?.id);
  const findOther = (selection?: RailcardSelection) => findByNumber(others, selection);

  const kept = generalTicket.railcards.filter((selection) => !findOther(selection));
  const isLeft = kept.length < generalTicket.railcards.length;
  if (isLeft) {
    dispatch(setRailcards(kept));
  }
  // The customer may also have typed in the number of a railcard that is not the favourite.
  const onSeasons = findOther(seasonFlexiTicket.railcard);
  if (onSeasons && (isLeft || !isActive(onSeasons))) {
    dispatch(removeSeasonFlexiRailcard());
  }
};

/**
 * Adds the favourite to the search, in place of the railcards that the account has saved. Those chosen by
 * hand stay, and go first if there are not enough passengers. Returns whether there is a favourite.
 */
export const applyFavourite = () => {
  const favourite = getFavouriteRailcard(store.getState());
  if (!favourite) {
    return false;
  }
  const selection = toSelection(favourite);
  const { generalTicket } = store.getState().journeyPlanner;
  const railcards = generalTicket.railcards.filter(({ isSaved }) => !isSaved);
  if (railcards.length < generalTicket.railcards.length) {
    dispatch(setRailcards(railcards));
  }
  const held = getTotalGeneralTicketRailcards({ generalTicket: { ...generalTicket, railcards } });
  if (held < generalTicket.adults + generalTicket.children) {
    dispatch(setRailcard(selection));
  }
  if (isValidOnSeasons(selection.code)) {
    dispatch(setSeasonFlexiRailcard({ ...selection, isSeason: true }));
  }
  return true;
};

/** Keeps the search in step with the favourite: another one, one bought just now, or one that has expired. */
export const useFavouriteRailcard = () => {
  const { customerDRCs } = useSelector(getCustomerDRCs);
  // A function of its own each time, as a railcard also expires while the state stays the same.
  const favouriteId = useSelector((state) => getFavouriteRailcard(state)?.id);

  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever the railcards have changed.
  useEffect(() => removeFormerFavourite(), [customerDRCs, favouriteId]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the customer may take it out until there is another one.
  useEffect(() => {
    applyFavourite();
  }, [favouriteId]);
};
