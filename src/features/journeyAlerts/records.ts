import type { DaysOfWeek } from '@/config/dates';
import type { JourneyAlertPreference, JourneyAlertType } from '@/config/journeyAlerts';
import type { LegStop, ServiceDetails } from '@/model/journeyPlan/Leg';
import type { StationRecord } from '@/model/Station';

/*
 * All dates are "yyyy-MM-dd" and all times "HH:mm:ss", in London. Stations named by a text are CRS codes.
 */

/** By which channels a customer gets alerts. */
export interface NotificationPreference {
  readonly isCloudMessageNotification?: boolean;
  readonly isEmailNotification?: boolean;
}

/** One train of an alert. */
export interface CustomerServiceChangeLeg {
  readonly trainUid?: string;
  readonly origin?: string;
  readonly destination?: string;
  readonly originStationDetail?: StationRecord | null;
  readonly destinationStationDetail?: StationRecord | null;
  readonly departureDate?: string;
  readonly departureTime?: string;
  readonly arrivalTime?: string;
  /** The journey to which the train belongs, from 1. */
  readonly groupId?: number;
  /** The train's place in its journey, from 1. */
  readonly legOrder: number;
}

export interface AlertMute {
  readonly muteId: number;
  readonly muteFrom: string;
  /** Null until the customer ends the pause. */
  readonly muteUntil: string | null;
}

interface WatchedJourney extends NotificationPreference {
  readonly cocsCustomerId?: number | null;
  readonly origin?: string;
  readonly destination?: string;
  readonly departureTime?: string;
  readonly departureDate?: string;
  readonly alertForever?: boolean | null;
  readonly alertFrom?: string | null;
  readonly alertTo?: string | null;
  readonly daysOfWeek?: readonly DaysOfWeek[];
  readonly orderId?: string;
  readonly tripId?: string;
}

/** An alert about delays and cancellations, as the back end holds it. */
export interface DisruptionAlert extends WatchedJourney {
  readonly disruptionAlertId: number;
  readonly originStationDetail?: StationRecord;
  readonly destinationStationDetail?: StationRecord;
  /** Whether it tells of problems at both stations as well. */
  readonly isStationAlert?: boolean;
  readonly legs?: readonly CustomerServiceChangeLeg[];
  /** The alert is paused while there are any. */
  readonly mutes?: readonly AlertMute[];
}

/** A journey as the search for trains returns it. */
export interface AlertJourney {
  readonly legs: readonly {
    readonly origin: readonly LegStop[];
    readonly destination: readonly LegStop[];
    readonly serviceDetails?: ServiceDetails;
    /** Minutes. */
    readonly transferTime?: number;
  }[];
}

/** What a new alert is made from; it may hold more. */
export interface NewJourneyAlert extends WatchedJourney {
  readonly legs?: readonly CustomerServiceChangeLeg[];
  /** Their trains are added to `legs`. */
  readonly journeys: readonly AlertJourney[];
  /** Counts in place of the two flags. */
  readonly preference?: JourneyAlertPreference;
  readonly disruptionsOnly?: boolean;
}

/** An alert about changes of the timetable. */
export interface TimetableAlert extends NotificationPreference {
  readonly serviceChangeAlertId: number;
  readonly originStationDetail?: StationRecord;
  readonly destinationStationDetail?: StationRecord;
  readonly departure_date: string;
  readonly legs: readonly CustomerServiceChangeLeg[];
  readonly mutes?: readonly AlertMute[];
}

export interface NewTimetableAlert extends NotificationPreference {
  /** Missing for a guest. */
  readonly cocsCustomerId?: number | null;
  readonly isStationNotification: boolean;
  readonly origin?: string;
  readonly destination?: string;
  readonly departure_time?: string;
  readonly departure_date?: string;
  readonly arrival_time?: string;
  readonly legs: readonly CustomerServiceChangeLeg[];
  readonly orderId: string;
  readonly ticketId?: number;
  readonly customerName: null;
  readonly email: null;
}

/** An alert that was sent to the customer. */
export interface ReceivedAlert {
  readonly id: number;
  readonly disruptionAlertId: number;
  readonly alertType: JourneyAlertType;
  /** May end in a link, as HTML. */
  readonly body: string;
  /** "yyyy-MM-dd'T'HH:mm:ss" */
  readonly datetimeSent: string;
  readonly origin: string;
  readonly destination: string;
  readonly originName: string;
  readonly destinationName: string;
  /** Planned and expected departure and arrival: "yyyy-MM-dd HH:mm:ss". */
  readonly std?: string;
  readonly sta?: string;
  readonly etd?: string;
  readonly eta?: string;
  readonly trainServiceId?: string;
}
