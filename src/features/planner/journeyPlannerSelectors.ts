import type { RootState } from '@/store/state';
import type { GeneralTicket, JourneyPlannerState } from './plannerChoices';

type StateWithPlanner = Partial<Pick<RootState, 'journeyPlanner'>>;

/** Used with stores that have no planner slice. */
const nothing = {};

export const getJourneyPlanner = ({ journeyPlanner }: StateWithPlanner) =>
  journeyPlanner ?? (nothing as JourneyPlannerState);

export const getGeneralTicket = ({ journeyPlanner }: StateWithPlanner) =>
  journeyPlanner?.generalTicket ?? (nothing as GeneralTicket);

export const getDropPlanStackValue = ({ journeyPlanner }: StateWithPlanner) =>
  journeyPlanner?.dropPlanStack;
