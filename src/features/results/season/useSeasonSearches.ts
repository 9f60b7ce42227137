import { addDays, startOfDay } from 'date-fns';
import { FlexiSeasonDemographic, SeasonCustomTicket, SeasonTickets } from '@/config/seasonTickets';
import { getJourneyPlanner } from '@/features/planner/journeyPlannerSelectors';
import type { LondonClockDate } from '@/model/londonTime';
import { useSession } from '@/services/session/useSession';
import { useSelector } from '@/store/hooks';
import { type CustomDate, useCustomSeasonTickets, useSeasonTickets } from './useSeasonTickets';

const getDayAfter = (date: LondonClockDate) => startOfDay(addDays(date, 1)).getTime();

/** Builds the planner's search, and the one for a custom end date. */
export const useSeasonSearches = (selectedCustomDate?: CustomDate) => {
  const { seasonFlexiTicket, stations, generalTicket } = useSelector(getJourneyPlanner);
  const { customerId } = useSession();
  const { startDate, endDate, demographic, railcard, daysPerWeek } = seasonFlexiTicket;
  const search = {
    start: startOfDay(startDate.selectedDate).getTime(),
    origin: stations.from?.nlc,
    destination: stations.to?.nlc,
    adult: demographic === FlexiSeasonDemographic.ADULT,
    promoCode: generalTicket.discount?.promoCode,
    railcardCode: railcard?.code,
    daysPerWeek,
    customerId,
  };
  return {
    main: useSeasonTickets({
      ...search,
      durations: SeasonTickets,
      end: getDayAfter(endDate.selectedDate),
    }),
    custom: useCustomSeasonTickets(
      {
        ...search,
        durations: SeasonCustomTicket,
        end: selectedCustomDate && getDayAfter(selectedCustomDate.selectedDate),
      },
      selectedCustomDate,
    ),
  };
};
