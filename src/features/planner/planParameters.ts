import type { Routes } from '@/config/routes';
import type {
  CallingPointsParameters,
  FutureCallingPointsParameters,
} from '@/features/commonJourneys/callingPoints/callingPointsParameters';
import type { CommonJourneyDetailsParameters } from '@/features/commonJourneys/details/detailsParameters';
import type { DeliveryParameters, OrderExtras } from '@/features/delivery/deliveryParameters';
import type { CarbonFigures } from '@/features/results/carbon/carbonFigures';
import type { JourneyDetailsParameters } from '@/features/results/details/journeyDetailsParameters';
import type {
  FareMoreInfoParameters,
  OtherFaresParameters,
  PlanOysterInfoParameters,
} from '@/features/results/fares/fareParameters';
import type { SeasonTicket } from '@/features/results/season/SeasonTicket';
import type { TicketMoreInfoParameters } from '@/features/tickets/information/TicketMoreInfo';

/** A London time in the back end's format. */
type DateTimeText = string;

export type PlannedTime = { rangeStart?: DateTimeText; arriveDepart?: 'Arrive' | 'Depart' };

/** A journey from a link or another screen, to fill the search form with. */
export type PlannerParameters = {
  /** A station's CRS or NLC code. */
  origin?: string;
  destination?: string;
  ticketType?: string;
  adults?: number;
  children?: number;
  /** Railcard codes. */
  railcards?: readonly string[];
  /** The railcard code for a season ticket. */
  railcard?: string;
  promoCode?: string;
  outward?: PlannedTime;
  return?: PlannedTime;
  openReturn?: boolean;
  season?: {
    startDate: DateTimeText;
    endDate: DateTimeText;
    demographic: 'Adult' | 'Child';
    ticketTypes?: readonly string[];
  };
  /** Starts the search immediately. */
  isJourneySearch?: boolean;
  /** When the link was opened, in milliseconds: opening the same link again applies it again. */
  triggerDate?: number;
  section?: Routes;
  departDateTime?: unknown;
  /** Opens the search for this station. */
  journeyPlannerStationType?: string;
  isBestFareFinder?: boolean;
};

export type PlanParameters = DeliveryParameters & {
  [Routes.PLAN_JOURNEY_PLANNER]: PlannerParameters | undefined;
  [Routes.PLAN_BASKET]: undefined;
  /** Given season fares, the screen shows them instead of searching. */
  [Routes.PLAN_RESULTS]: { reorderSeasonTicket?: readonly SeasonTicket[] } | undefined;
  [Routes.PLAN_OYSTER_INFO]: PlanOysterInfoParameters;
  [Routes.PLAN_OTHER_FARES]: OtherFaresParameters;
  [Routes.PLAN_CARBON_INFO]: CarbonFigures;
  [Routes.PLAN_JOURNEY_INFORMATION]: CommonJourneyDetailsParameters;
  [Routes.PLAN_COMMON_JOURNEY_FUTURE_DETAILS]: JourneyDetailsParameters;
  [Routes.PLAN_JOURNEY_CALLING_POINTS]: CallingPointsParameters;
  [Routes.HOME_COMMON_JOURNEY_CALLING_POINTS]: CallingPointsParameters;
  [Routes.PLAN_JOURNEY_FUTURE_CALLING_POINTS]: FutureCallingPointsParameters;
  [Routes.PLAN_PAYMENT]: Partial<OrderExtras> | undefined;
  [Routes.PLAN_PAYMENT_CONFIRMATION]: OrderExtras | undefined;
  [Routes.FARE_MORE_INFO]: FareMoreInfoParameters;
  [Routes.TICKET_MORE_INFO]: TicketMoreInfoParameters;
};
