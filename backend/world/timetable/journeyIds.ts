import { stationByCode } from '../stations';
import { isTransfer, type Journey, type Leg } from './journeys';
import { trainByRid } from './trains';
import { findTransfer } from './transfers';

const TRANSFER = 'on-foot';

/** The same for the same journey in every search, and enough to find it again. */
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

/** The legs of a journey; nothing when the id names none. */
export const legsOfJourney = (id: string) => {
  const legs = id.split('_').map(readLeg);
  return legs.every((leg) => leg !== undefined) ? legs : undefined;
};
