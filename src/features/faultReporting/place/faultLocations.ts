import { FaultLocation } from '@/config/faultReporting';
import {
  BookingHall,
  CarPark,
  Escalator,
  Footbridge,
  Lift,
  Other,
  OutsideArea,
  Platform,
  Stairs,
  Underpass,
  WaitingRoomFilled,
} from '@/theme/icons/places';

/** The places of a station where a fault can be, with their pictures and names. */
export const faultLocations = {
  [FaultLocation.BOOKING_HALL]: { Icon: BookingHall, label: 'faultLocation.bookingHall' },
  [FaultLocation.CAR_PARK]: { Icon: CarPark, label: 'faultLocation.carPark' },
  [FaultLocation.ESCALATOR]: { Icon: Escalator, label: 'faultLocation.escalator' },
  [FaultLocation.FOOTBRIDGE]: { Icon: Footbridge, label: 'faultLocation.footbridge' },
  [FaultLocation.LIFT]: { Icon: Lift, label: 'faultLocation.lift' },
  [FaultLocation.OUTSIDE_AREA]: { Icon: OutsideArea, label: 'faultLocation.outsideArea' },
  [FaultLocation.PLATFORM]: { Icon: Platform, label: 'faultLocation.platform' },
  [FaultLocation.UNDERPASS]: { Icon: Underpass, label: 'faultLocation.underpass' },
  [FaultLocation.WAITING_ROOM]: { Icon: WaitingRoomFilled, label: 'faultLocation.waitingRoom' },
  [FaultLocation.STAIRS]: { Icon: Stairs, label: 'faultLocation.stairs' },
  [FaultLocation.OTHER]: { Icon: Other, label: 'faultLocation.other' },
} as const satisfies Record<FaultLocation, unknown>;

export const isFaultLocation = (text: string): text is FaultLocation => text in faultLocations;
