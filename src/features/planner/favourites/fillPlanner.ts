import { TicketTypes } from '@/config/journeyPlanner';
import { Railcards } from '@/config/railcards';
import { FlexiSeasonDemographic } from '@/config/seasonTickets';
import type { StationRecord } from '@/model/Station';
import { getStation } from '@/services/stations';
import { dispatch, store } from '@/store/handle';
import * as planner from '../journeyPlannerOperations';
import { getJourneyPlanner } from '../journeyPlannerSelectors';
import { isValidOnSeasons } from '../options/seasonRailcards';
import type { DateChoice, RailcardSelection, ViaAvoidStation } from '../plannerChoices';
import type { FareRecord } from './fareRecord';

export interface JourneyEnds {
  readonly from: StationRecord;
  readonly to: StationRecord;
}

interface JourneyStations extends JourneyEnds {
  readonly viaAvoid?: ViaAvoidStation;
}

/** Lists each railcard once, with the number of passengers who hold it. */
const selectRailcards = (codes: readonly string[]): RailcardSelection[] =>
  [...new Set(codes)].flatMap((code) => {
    const railcard = Railcards.find((one) => one.code === code);
    const quantity = codes.filter((one) => one === code).length;
    return railcard ? { ...railcard, quantity, isSeason: false } : [];
  });

export const findViaAvoid = async ({ via, avoid }: FareRecord) => {
  const code = via || avoid;
  return code ? { ...(await getStation(code)), via: Boolean(via), avoid: !via } : undefined;
};

/** The season search has its own choices in the planner. */
const fillSeason = (adults: number, railcards: readonly RailcardSelection[], date: DateChoice) => {
  const railcard = railcards.find(({ code }) => isValidOnSeasons(code));
  dispatch(planner.setSeasonFlexiStartDate({ selectedDate: date.selectedDate }));
  dispatch(
    planner.setSeasonFlexiDemographic(
      adults === 0 ? FlexiSeasonDemographic.CHILD : FlexiSeasonDemographic.ADULT,
    ),
  );
  dispatch(
    railcard
      ? planner.setSeasonFlexiRailcard({ ...railcard, quantity: 1, isSeason: true })
      : planner.removeSeasonFlexiRailcard(),
  );
};

const journeyTypes: readonly string[] = [
  TicketTypes.SINGLE,
  TicketTypes.RETURN,
  TicketTypes.OPEN_RETURN,
];

/** The form's own type stays if such a ticket can be found with it. */
const chooseType = ({ isSeason, isOpenReturn }: FareRecord) => {
  const { ticketType } = getJourneyPlanner(store.getState());
  if (isSeason) {
    return TicketTypes.SEASON_FLEXI;
  }
  if (journeyTypes.includes(ticketType)) {
    return ticketType;
  }
  return isOpenReturn ? TicketTypes.RETURN : TicketTypes.SINGLE;
};

/**
 * Copies the ticket's details into the search form, so that the customer can look for a similar
 * one.
 */
export const fillPlanner = (
  ticket: FareRecord,
  { from, to, viaAvoid }: JourneyStations,
  date: DateChoice,
  ticketType = chooseType(ticket),
) => {
  const railcards = selectRailcards(ticket.railcards);
  dispatch(planner.setTicketType(ticketType));
  dispatch(planner.setStationFrom(from));
  dispatch(planner.setStationTo(to));
  dispatch(viaAvoid ? planner.setStationViaAvoid(viaAvoid) : planner.removeStationViaAvoid());
  dispatch(planner.setAdultQuantity(ticket.adults));
  dispatch(planner.setChildQuantity(ticket.children));
  dispatch(planner.setRailcards(railcards));
  dispatch(planner.setOutboundDate(date));
  if (ticket.isSeason) {
    fillSeason(ticket.adults, railcards, date);
  }
};
