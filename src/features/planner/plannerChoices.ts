import { addMinutes, addMonths } from 'date-fns';
import { INBOUND_TIME_DIFF, TicketTypes } from '@/config/journeyPlanner';
import { DEFAULT_FLEXI_SEASON_DAYS_PER_WEEK, FlexiSeasonDemographic } from '@/config/seasonTickets';
import { getNowDate, type LondonClockDate } from '@/model/londonTime';
import type { StationRecord } from '@/model/Station';

export interface DateChoice {
  readonly selectedDate: LondonClockDate;
  /** True to arrive by this time, false to leave after it. */
  readonly isArriveBy?: boolean;
}

export interface RailcardSelection {
  readonly code: string;
  readonly label: string;
  /** How many passengers hold it. */
  readonly quantity: number;
  readonly isSeason?: boolean;
  /** It came from the customer's account, not by hand. */
  readonly isSaved?: boolean;
  /** The details of a digital railcard's holder. */
  readonly saverDetails?: {
    readonly firstNames?: string;
    readonly surname?: string;
    readonly railcardNumber?: string;
    /** Begins with "yyyy-MM-dd"; only of a 16-17 Saver that was typed in or saved. */
    readonly expiryDate?: string;
  };
}

/** The discount that the back end found, or only its code. */
export interface PlannerDiscount {
  readonly promoCode: string;
  readonly limitationsCopy?: string;
}

export interface GeneralTicket {
  readonly adults: number;
  readonly children: number;
  readonly railcards: readonly RailcardSelection[];
  readonly outboundDate: DateChoice;
  readonly inboundDate: DateChoice;
  readonly discount: PlannerDiscount | null;
  /** A code from a link, for the discount field to show. */
  readonly discountCode: string | null;
  readonly discountShouldBeFocused: boolean;
}

export interface SeasonFlexiTicket {
  readonly daysPerWeek: number;
  readonly startDate: DateChoice;
  readonly endDate: DateChoice;
  readonly demographic: string;
  readonly railcard?: RailcardSelection;
}

export type ViaAvoidStation = StationRecord & { readonly via?: boolean; readonly avoid?: boolean };

export interface JourneyPlannerState {
  readonly ticketType: string;
  /** Makes the next press on the Plan tab return to its first screen. */
  readonly dropPlanStack: boolean;
  readonly generalTicket: GeneralTicket;
  readonly seasonFlexiTicket: SeasonFlexiTicket;
  readonly stations: {
    readonly from?: StationRecord;
    readonly to?: StationRecord;
    readonly viaAvoid?: ViaAvoidStation;
  };
}

const now = getNowDate();

export const initialChoices: JourneyPlannerState = {
  ticketType: TicketTypes.SINGLE,
  dropPlanStack: false,
  generalTicket: {
    adults: 1,
    children: 0,
    railcards: [],
    outboundDate: { isArriveBy: false, selectedDate: now },
    inboundDate: { isArriveBy: false, selectedDate: addMinutes(now, INBOUND_TIME_DIFF) },
    discount: null,
    discountCode: null,
    discountShouldBeFocused: false,
  },
  seasonFlexiTicket: {
    daysPerWeek: DEFAULT_FLEXI_SEASON_DAYS_PER_WEEK,
    startDate: { selectedDate: now },
    endDate: { selectedDate: addMonths(now, 1) },
    demographic: FlexiSeasonDemographic.ADULT,
  },
  stations: {},
};
