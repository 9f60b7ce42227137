/*
 * Writes a journey as text and reads it back. Legs are joined by "_" and the parts of a leg by
 * ".", and reading looks up trains and stations in the timetable again, so no journey has to be
 * stored.
 */
import { stationByCode } from '../stations';
import { isTransfer, type Journey, type Leg } from './journeys';
import { trainByRid } from './trains';
import { findTransfer } from './transfers';

/**
 * Cannot be mistaken for a rid, which consists of digits.
 */
const TRANSFER = 'on-foot';

/** The same journey has the same id in every search, and can be found again by it. */
export const idOfJourney = ({ legs }: Pick<Journey, 'legs'>) =>
  legs
    .map((leg) =>
      isTransfer(leg)
        ? [TRANSFER, leg.from.crs, leg.to.crs].join('.')
        : [leg.train.rid, leg.board.station.crs, leg.alight.station.crs].join('.'),
    )
    .join('_');

const readLeg = (text: string): Leg | undefined => {
  const [ride = '', from = '', to = ''] = text.split('.');
  if (ride === TRANSFER) {
    const [start, end] = [stationByCode(from), stationByCode(to)];
    return start && end && findTransfer(start, end);
  }
  const train = trainByRid(ride);
  const board = train?.calls.find(({ station }) => station.crs === from);
  const alight = train?.calls.find(({ station }) => station.crs === to);
  return train && board && alight ? { train, board, alight } : undefined;
};

/** Returns undefined for an unknown id. */
export const legsOfJourney = (id: string) => {
  // One unreadable leg rejects the whole id, and so does an empty id, which splits into one
  // unknown leg.
  const legs = id.split('_').map(readLeg);
  return legs.every((leg) => leg !== undefined) ? legs : undefined;
};
