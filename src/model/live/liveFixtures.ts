import type { LiveCallingPoint, LiveLeg, LiveService, PlannedLeg } from './records';

const day = '2026-06-01';

/** Takes "10:05" or "10:05:30", on a summer's day, when London is an hour ahead of UTC. */
export const at = (clock: string) => `${day}T${clock.length === 5 ? `${clock}:00` : clock}`;

/**
 * For `jest.setSystemTime`: the moment at which it is this time in London, wherever the tests run.
 */
export const momentAt = (clock: string) => new Date(`${at(clock)}+01:00`);

/** A train from 10:00 to 11:00 without live times. */
export const aLiveLeg = (fields: Partial<LiveLeg> = {}): LiveLeg => ({
  id: '1',
  mode: 'TRAIN',
  operator: { name: 'Northern', code: 'NT' },
  realtimeClassification: 'NORMAL',
  board: { crs: 'GLD' },
  alight: { crs: 'WAT' },
  scheduledTime: { departure: at('10:00'), arrival: at('11:00') },
  ...fields,
});

export const aLiveService = (
  fields: Partial<LiveService> = {},
  legs: readonly LiveLeg[] = [aLiveLeg()],
): LiveService => ({
  id: '1',
  realtimeClassification: 'NORMAL',
  journeySequence: { legs },
  ...fields,
});

export const aCallingPoint = (fields: Partial<LiveCallingPoint> = {}): LiveCallingPoint => ({
  crs: 'WOK',
  locationName: 'Woking',
  platform: '2',
  isCancelled: false,
  isDelayed: false,
  ...fields,
});

export const aPlannedStop = (
  crs: string,
  scheduledTime?: string,
  adjustedTime = scheduledTime,
) => ({
  station: { crs, name: `Station ${crs}` },
  platform: '1',
  time: { scheduledTime, adjustedTime, delayed: false },
});

export const aPlannedLeg = (fields: Partial<PlannedLeg> = {}): PlannedLeg => ({
  id: '7',
  origin: [aPlannedStop('GLD', at('10:00'))],
  destination: [aPlannedStop('WAT', at('11:00'))],
  serviceDetails: { mode: 'Train', toc: { name: 'Northern', code: 'NT' }, trainUid: 'C12345' },
  ...fields,
});
