import { createSelector } from '@reduxjs/toolkit';
import { TicketTypes } from '@/config/journeyPlanner';
import type { RootState } from '@/store/state';
import type { GeneralTicket, JourneyPlannerState } from './plannerChoices';

type StateWithPlanner = Partial<Pick<RootState, 'journeyPlanner'>>;

/** Used with stores that have no planner slice. */
const nothing = {};

const getState = ({ journeyPlanner }: StateWithPlanner) =>
  journeyPlanner ?? (nothing as JourneyPlannerState);

/** The order history searches for "Season", which has the season tab. */
const getTicketType = (state: StateWithPlanner) => {
  const { ticketType } = getState(state);
  return ticketType === 'Season' ? TicketTypes.SEASON_FLEXI : ticketType;
};

export const getJourneyPlanner = createSelector([getState, getTicketType], (planner, ticketType) =>
  planner.ticketType === ticketType ? planner : { ...planner, ticketType },
);

export const getGeneralTicket = ({ journeyPlanner }: StateWithPlanner) =>
  journeyPlanner?.generalTicket ?? (nothing as GeneralTicket);

export const getDropPlanStackValue = ({ journeyPlanner }: StateWithPlanner) =>
  journeyPlanner?.dropPlanStack;
