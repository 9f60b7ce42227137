import type { OCDRFavoriteJourney, OCDRFavoriteJourneyList } from './requests';

interface NewTrains {
  readonly dayCount: number;
  readonly trainCount: number;
  /** Gives way to the new trains. */
  readonly journeyToEdit?: OCDRFavoriteJourney;
}

/** How many journeys the customer will have: every train counts once for each of its days. */
export const countJourneys = (
  { journeys }: OCDRFavoriteJourneyList = { journeys: [] },
  { dayCount, trainCount, journeyToEdit }: NewTrains,
) =>
  journeys
    .filter(({ journeyId }) => journeyId !== journeyToEdit?.journeyId)
    .reduce(
      (sum, { daysOfWeek, serviceTimes }) => sum + daysOfWeek.length * serviceTimes.length,
      Math.max(dayCount, 1) * trainCount,
    );
