import { startOfDay } from 'date-fns';
import { getNowDate } from '@/model/londonTime';
import { dispatch, store } from '@/store/handle';
import { removeSeasonFlexiRailcard, setSeasonFlexiStartDate } from '../journeyPlannerOperations';
import { removeFormerFavourite } from './favouriteRailcard';
import { isDayOver } from './londonDates';

const getSeasonChoices = () => store.getState().journeyPlanner.seasonFlexiTicket;

/**
 * Lets a season search begin today if its first day is over, and takes out a railcard that has expired. Returns whether
 * there was anything to change: seasons found before must not be sold then.
 */
export const renewSeasonSearch = () => {
  const before = getSeasonChoices();
  removeFormerFavourite();
  if (isDayOver(before.railcard?.saverDetails?.expiryDate)) {
    dispatch(removeSeasonFlexiRailcard());
  }
  const now = getNowDate();
  if (startOfDay(before.startDate.selectedDate) < startOfDay(now)) {
    dispatch(setSeasonFlexiStartDate({ selectedDate: now }));
  }
  return getSeasonChoices() !== before;
};
