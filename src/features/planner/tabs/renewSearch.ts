import { startOfDay } from 'date-fns';
import { getCustomerDRCs } from '@/features/digitalRailcards/digitalRailcardsSlice';
import { getNowDate } from '@/model/londonTime';
import { dispatch, store } from '@/store/handle';
import { removeSeasonFlexiRailcard, setSeasonFlexiStartDate } from '../journeyPlannerOperations';
import type { SeasonFlexiTicket } from '../plannerChoices';
import { isFormerRailcard, removeFormerFavourite } from './favouriteRailcard';
import { isDayOver } from './londonDates';

const isStartOver = ({ startDate }: SeasonFlexiTicket) =>
  startOfDay(startDate.selectedDate) < startOfDay(getNowDate());

const isSaverOver = ({ railcard }: SeasonFlexiTicket) =>
  isDayOver(railcard?.saverDetails?.expiryDate);

/** Whether seasons that were found with these choices must not be sold any more. */
export const isSeasonSearchOver = (choices: SeasonFlexiTicket) =>
  isStartOver(choices) ||
  isSaverOver(choices) ||
  isFormerRailcard(getCustomerDRCs(store.getState()).customerDRCs, choices.railcard);

/** Lets a season search begin today if its first day is over, and takes out a railcard that has expired. */
export const renewSeasonSearch = () => {
  const before = store.getState().journeyPlanner.seasonFlexiTicket;
  removeFormerFavourite();
  if (isSaverOver(before)) {
    dispatch(removeSeasonFlexiRailcard());
  }
  if (isStartOver(before)) {
    dispatch(setSeasonFlexiStartDate({ selectedDate: getNowDate() }));
  }
};
