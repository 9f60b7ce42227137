/*
 * Sums the fares of all trips into figures and keeps the result until another `trips` array is
 * passed. Without an array it returns the fixed empty figures.
 */
import { useMemo } from 'react';
import type { TripOrder } from '@/model/order/TripOrder';
import { calculateCarbonEmissions, emptyFigures } from './carbonFigures';

export const useCarbonCalculator = (trips?: readonly TripOrder[]) =>
  useMemo(
    () =>
      trips
        ? calculateCarbonEmissions(trips.flatMap((trip) => trip.getJourneyFares()))
        : emptyFigures,
    [trips],
  );
