/*
 * Adds up emissions, savings and miles fare by fare. Each call returns a new object built on the
 * target, or the target itself if the fare cannot be measured, and never writes to it. That is why
 * `noCarbon` can be shared as the start of different sums. Numbers stay unrounded here, so
 * rounding errors do not pile up.
 */
import { CarbonFootprintCoefficients as coefficients } from '@/config/carbon';
import type { Station } from '@/model/Station';

type Coordinates = ReturnType<Station['getLatLng']>;

/**
 * Kilograms of CO2e, how many times the saved energy could run each appliance, and miles one way.
 */
export interface CarbonTotals {
  readonly savedCO2e: number;
  readonly carEmissions: number;
  readonly trainEmissions: number;
  /**
   * Worked out from the saving, not from the emissions, like the other appliances.
   */
  readonly phone: number;
  readonly washingMachine: number;
  readonly tv: number;
  readonly kettle: number;
  readonly bulb: number;
  readonly microwave: number;
  /**
   * Not doubled for a return or multiplied by the passengers, but summed over the fares.
   */
  readonly distance: number;
}

export const noCarbon: CarbonTotals = {
  savedCO2e: 0,
  carEmissions: 0,
  trainEmissions: 0,
  phone: 0,
  washingMachine: 0,
  tv: 0,
  kettle: 0,
  bulb: 0,
  microwave: 0,
  distance: 0,
};

/**
 * One degree along a meridian is 3981.875 × π / 180 = 69.4968 miles.
 */
const EARTH_RADIUS_MILES = 3981.875;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** The distance in miles as the crow flies, by the haversine formula. */
export const calculateDistance = (lat1: number, lng1: number, lat2: number, lng2: number) => {
  const latitudes = toRadians(lat2 - lat1);
  const longitudes = toRadians(lng2 - lng1);
  const a =
    Math.sin(latitudes / 2) ** 2 +
    Math.cos(toRadians(lat1)) * Math.cos(toRadians(lat2)) * Math.sin(longitudes / 2) ** 2;
  // `a` runs from 0 for the same point to 1 for opposite ones. The arc tangent gives half the
  // angle between the points, hence the factor 2.
  return EARTH_RADIUS_MILES * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
};

interface FareCarbon {
  originCoords?: Coordinates;
  destinationCoords?: Coordinates;
  /** How often the distance is travelled. */
  multiplier: number;
  passengersMultiplier: number;
  target: CarbonTotals;
}

/** Adds a fare to the totals, unless one of its stations has no position. */
export const calculationFuncOfCarbonEmissions = ({
  originCoords,
  destinationCoords,
  multiplier,
  passengersMultiplier,
  target,
}: FareCarbon): CarbonTotals => {
  const { lat: lat1, lng: lng1 } = originCoords ?? {};
  const { lat: lat2, lng: lng2 } = destinationCoords ?? {};
  // A coordinate of 0 counts as missing too. The totals come back unchanged, distance included.
  if (!lat1 || !lng1 || !lat2 || !lng2) {
    return target;
  }
  const distance = calculateDistance(lat1, lng1, lat2, lng2);
  // A return for two people over 69.4968 miles makes 69.4968 × 2 × 2 = 277.99 passenger miles.
  const passengerMiles = distance * multiplier * passengersMultiplier;
  const car = passengerMiles * coefficients.CAR_EMISSIONS_PER_MILE;
  const train = passengerMiles * coefficients.TRAIN_EMISSIONS_PER_MILE;
  const saving = car - train;
  // The saving is divided by the appliance coefficients, so a larger coefficient means fewer uses.
  return {
    savedCO2e: target.savedCO2e + saving,
    carEmissions: target.carEmissions + car,
    trainEmissions: target.trainEmissions + train,
    phone: target.phone + saving / coefficients.PHONE_PER_KG,
    washingMachine: target.washingMachine + saving / coefficients.WASHING_MACHINE_PER_KG,
    tv: target.tv + saving / coefficients.TV_PER_KG,
    kettle: target.kettle + saving / coefficients.KETTLE_PER_KG,
    bulb: target.bulb + saving / coefficients.BULB_PER_KG,
    microwave: target.microwave + saving / coefficients.MICROWAVE_PER_KG,
    distance: target.distance + distance,
  };
};
