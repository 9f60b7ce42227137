import { ServiceTime } from '@/model/ServiceTime';
import { stationBoard } from '../../../backend/world/boards/stationBoard';
import { requireStation } from '../../../backend/world/stations';
import { getBackend } from './startBackend';

const getRealTime = Date.now;

/** Sets the clock of the app, and so the back end's, to a London time. */
export const setTime = (time: string) => {
  const shift = new ServiceTime(time).getTimestamp() - getRealTime();
  jest.spyOn(Date, 'now').mockImplementation(() => getRealTime() + shift);
};

/** The next train between two stations, which runs on time. */
export const findTrain = (from: string, to: string) => {
  const { world } = getBackend();
  const { departures } = stationBoard(requireStation(from), 'departure', requireStation(to), world);
  const train = departures.find(({ isDeparted }) => !isDeparted);
  if (!train) {
    throw new Error(`There is no train from ${from} to ${to}.`);
  }
  world.running.set(train.id, {});
  return train;
};
