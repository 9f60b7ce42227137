import { isTransfer, type Leg } from '../timetable/journeys';
import type { Running } from '../timetable/running';
import { numberFrom } from '../timetable/serviceDay';

const reasons = [
  'a fault with the signalling system',
  'a shortage of train crew',
  'a fault on this train',
  'trespassers on the railway',
  'a points failure',
  'severe weather',
];

/** Why a train is late or cancelled. */
export const reasonOf = (subject: string) => {
  const index = numberFrom(subject) % reasons.length;
  return { id: String(index + 1), message: `This is due to ${reasons[index]}.` };
};

const SEVERE_MINUTES = 10;

/** What passengers of a journey are told about its trains. */
export const bulletinsOf = (legs: readonly Leg[], running: Running) =>
  legs.flatMap((leg) => {
    if (isTransfer(leg)) {
      return [];
    }
    const { delay, cancelled } = running.of(leg.train);
    if (cancelled === 'none' && delay < SEVERE_MINUTES) {
      return [];
    }
    const { message } = reasonOf(leg.train.rid);
    const ends = leg.train.calls;
    const name = `The train from ${ends[0]?.station.name} to ${ends.at(-1)?.station.name}`;
    const isDisruption = cancelled !== 'none';
    const state = { all: 'is cancelled', start: 'starts later', end: 'ends early', none: '' }[
      cancelled
    ];
    return [
      {
        title: isDisruption ? 'Train cancelled' : 'Train delayed',
        description: `${name} ${state || `runs ${delay} minutes late`}. ${message}`,
        url: '',
        category: isDisruption ? 'Disruption' : 'Alert',
        severity: isDisruption ? 'P1' : 'P2',
        disruption: isDisruption,
        alert: !isDisruption,
      },
    ];
  });
