import { isTransfer, type Leg } from '../timetable/journeys';
import type { Running } from '../timetable/running';
import { numberFrom } from '../timetable/serviceDay';
import type { Train } from '../timetable/trains';

const reasons = [
  'a fault with the signalling system',
  'a shortage of train crew',
  'a fault on this train',
  'trespassers on the railway',
  'a points failure',
  'severe weather',
];

export const reasonOf = (subject: string) => {
  const index = numberFrom(subject) % reasons.length;
  return { id: String(index + 1), message: `This is due to ${reasons[index]}.` };
};

const SEVERE_MINUTES = 10;

/** The message to passengers about a late or cancelled train. */
export const bulletinOf = (train: Train, running: Running) => {
  const { delay, isHeld, cancelled } = running.of(train);
  if (cancelled === 'none' && !isHeld && delay < SEVERE_MINUTES) {
    return undefined;
  }
  const { calls } = train;
  const name = `The train from ${calls[0]?.station.name} to ${calls.at(-1)?.station.name}`;
  const isDisruption = cancelled !== 'none';
  const state = { all: 'is cancelled', start: 'starts later', end: 'ends early', none: '' }[
    cancelled
  ];
  const lateness = isHeld ? 'waits for an unknown time' : `runs ${delay} minutes late`;
  return {
    title: isDisruption ? 'Train cancelled' : 'Train delayed',
    description: `${name} ${state || lateness}. ${reasonOf(train.rid).message}`,
    url: '',
    category: isDisruption ? 'Disruption' : 'Alert',
    severity: isDisruption ? 'P1' : 'P2',
    disruption: isDisruption,
    alert: !isDisruption,
  };
};

/** The messages to passengers about the trains of a journey. */
export const bulletinsOf = (legs: readonly Leg[], running: Running) =>
  legs.flatMap((leg) => (isTransfer(leg) ? [] : (bulletinOf(leg.train, running) ?? [])));
