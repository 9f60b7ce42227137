/*
 * Chooses between the season and the point-to-point results. The ticket type in the store decides,
 * except that a `reorderSeasonTicket` parameter leads to season results whatever the type. The
 * navigation props go on unchanged to the screen chosen.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { TicketTypes } from '@/config/journeyPlanner';
import type { Routes } from '@/config/routes';
import { getJourneyPlanner } from '@/features/planner/journeyPlannerSelectors';
import type { PlanParameters } from '@/features/planner/planParameters';
import { useSelector } from '@/store/hooks';
import { PointToPointResults } from './PointToPointResults';
import { SeasonResults } from './season/SeasonResults';

type PlanResultsProps = NativeStackScreenProps<PlanParameters, typeof Routes.PLAN_RESULTS>;

export const PlanResults = (screen: PlanResultsProps) => {
  const { ticketType } = useSelector(getJourneyPlanner);
  return ticketType === TicketTypes.SEASON_FLEXI || screen.route.params?.reorderSeasonTicket ? (
    <SeasonResults {...screen} />
  ) : (
    <PointToPointResults {...screen} />
  );
};
