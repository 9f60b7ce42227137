import type { LiveTabs } from '@/config/liveBoards';
import type { Routes } from '@/config/routes';
import type { LiveCallingPoint, LiveCoach } from '@/model/live/records';
import type { GeoLocation } from '@/services/position/useGeoLocation';

interface Place {
  readonly crs?: string;
  readonly locationName?: string;
}

/** A train to follow. One from a live board brings all fields, one from a link only the codes. */
export interface FollowedDeparture {
  /** The train's run id. */
  readonly id: string;
  readonly origin: Place;
  readonly destination: Place;
  /** The number of coaches. */
  readonly length?: number | null;
  readonly coaches?: readonly LiveCoach[] | null;
  readonly category?: string;
  readonly isCancelled?: boolean;
  /** Set by links and by the tracked journey; boards have `isCancelled`. */
  readonly isCanceled?: boolean;
}

/** For `CallingPoints`. */
export type FollowedTrainParameters = {
  departure: FollowedDeparture;
  activeTab: LiveTabs;
  /** Where the customer boards and alights. */
  stationFromCRS?: string;
  stationToCRS?: string;
  /** The customer has asked for this half of a train that divides or joins. */
  isHalfChosen?: boolean;
  /** The row on the board that opened the screen, from 0. */
  listPosition?: number;
  isTracking?: boolean;
  isSharing?: boolean;
  /** Going back from a deep link opens the tabs. */
  fromDeepLink?: boolean;
};

export type TrackMyJourneyParameters = {
  [Routes.TMJ_SELECT_JOURNEY]: { location: GeoLocation };
  /** The train's id, and the stop where it was last. */
  [Routes.TMJ_SELECT_DESTINATION]: { trainId: string; lastStation: LiveCallingPoint };
  [Routes.TMJ_CALLING_POINTS]: FollowedTrainParameters & {
    /** Shows only the customer's part of the train's journey. */
    isPartiallyVisible?: boolean;
  };
};
