/*
 * Turns fares into the strings and bar widths that the carbon views show. Fares are added one by
 * one to running totals that start at `noCarbon`, and only the final sum is rounded. Ordered fares
 * are filtered first, a planned fare is not. The station names come from a single fare, however
 * many were summed.
 */
import { CarbonFootprintCoefficients as coefficients } from '@/config/carbon';
import type { Fare } from '@/model/journeyPlan/Fare';
import type { FareOrder } from '@/model/order/FareOrder';
import { type CarbonTotals, calculationFuncOfCarbonEmissions, noCarbon } from './carbonTotals';

/** The totals as strings with two decimals, and the widths of the two bars in per cent. */
export type CarbonFigures = Record<Exclude<keyof CarbonTotals, 'distance'>, string> & {
  trainPercentage: number;
  carPercentage: number;
  /** Miles, one way. */
  distance: number | string;
  origin?: string;
  destination?: string;
};

const TRAIN_WIDTH_PER_KG = 1.5;
const NARROWEST = 15;
const WIDEST = 30;

export const convertIntoPercentageAndFixed = (totals: Omit<CarbonTotals, 'distance'>) => {
  // The train's bar stays at 15 per cent up to 10 kg and at 30 from 20 kg on. In between it grows:
  // 19.88 kg gives 29.82, rounded to 30, while 4.97 kg gives 7.46 and is raised to 15.
  const width = Math.min(WIDEST, Math.max(NARROWEST, totals.trainEmissions * TRAIN_WIDTH_PER_KG));
  // The car's bar keeps the ratio of the coefficients, so 15 for the train makes 47 for the car.
  // Raising `WIDEST` widens both and can push the car's past 100.
  const carToTrain = coefficients.CAR_EMISSIONS_PER_MILE / coefficients.TRAIN_EMISSIONS_PER_MILE;
  return {
    savedCO2e: totals.savedCO2e.toFixed(2),
    carEmissions: totals.carEmissions.toFixed(2),
    trainEmissions: totals.trainEmissions.toFixed(2),
    phone: totals.phone.toFixed(2),
    washingMachine: totals.washingMachine.toFixed(2),
    tv: totals.tv.toFixed(2),
    kettle: totals.kettle.toFixed(2),
    bulb: totals.bulb.toFixed(2),
    microwave: totals.microwave.toFixed(2),
    trainPercentage: Math.round(width),
    carPercentage: Math.round(width * carToTrain),
  };
};

/**
 * The widths are reset to 0 because the conversion gives the train at least 15 per cent, even
 * without emissions.
 */
export const emptyFigures: CarbonFigures = {
  ...convertIntoPercentageAndFixed(noCarbon),
  trainPercentage: 0,
  carPercentage: 0,
  distance: '0.00',
  origin: '-',
  destination: '-',
};

/**
 * The two multipliers work together: an adult and a child on a return count 2 × 2 = 4 times the
 * distance.
 */
const addFare = (target: CarbonTotals, fare: Fare | FareOrder) =>
  calculationFuncOfCarbonEmissions({
    originCoords: fare.origin?.getLatLng(),
    destinationCoords: fare.destination?.getLatLng(),
    multiplier: fare.isReturn() ? 2 : 1,
    passengersMultiplier: fare.adults() + fare.children(),
    target,
  });

const toFigures = (totals: CarbonTotals, named?: Fare | FareOrder): CarbonFigures => ({
  ...convertIntoPercentageAndFixed(totals),
  distance: totals.distance,
  origin: named?.origin?.name,
  destination: named?.destination?.name,
});

/** How often season, flexi and rover tickets are used is unknown. */
const isCounted = (fare: FareOrder) =>
  !fare.isSeason() && !fare.isFlexi() && !fare.isRoversRangers();

/**
 * The names are taken from `fares[0]` before filtering, so they can belong to a fare that is not
 * counted. The start value keeps an empty list from throwing and makes its sums zero.
 */
export const calculateCarbonEmissions = (fares: readonly (FareOrder | undefined)[]) =>
  toFigures(
    fares
      .filter((fare) => fare !== undefined)
      .filter(isCounted)
      .reduce(addFare, noCarbon),
    fares[0],
  );

/** For a fare that has not been ordered yet. */
export const calculateFareCarbon = (fare: Fare) => toFigures(addFare(noCarbon, fare), fare);
