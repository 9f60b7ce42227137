import type { LiveService } from '@/model/live/records';

/** Tells services apart by their stations and timetable; the planner's ids change with each answer. */
export const identifyService = ({ journeySequence }: LiveService) =>
  journeySequence.legs
    .map(({ board, alight, scheduledTime }) =>
      [board?.crs, alight?.crs, scheduledTime?.departure, scheduledTime?.arrival].join(),
    )
    .join(';');
