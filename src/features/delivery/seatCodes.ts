import { SeatingPrefs } from '@/config/seatPreferences';
import type { SeatChoice, SeatFeature } from './deliveryParameters';

const featureCodes: Readonly<Record<SeatFeature, SeatingPrefs>> = {
  quietCoach: SeatingPrefs.QUIET_COACH,
  nearToilets: SeatingPrefs.NEAR_TOILET,
  powerSocket: SeatingPrefs.POWER_SOCKET,
  nearLuggageRack: SeatingPrefs.NEAR_LUGGAGE,
};

const { NONE } = SeatingPrefs;

/** The seat wishes as a new trip takes them. */
export const getReservationPreferences = ({
  direction = NONE,
  position = NONE,
  seatType = NONE,
  features = [],
}: Partial<SeatChoice> = {}): SeatingPrefs[] => [
  direction,
  position,
  seatType,
  ...features.map((feature) => featureCodes[feature]),
];
