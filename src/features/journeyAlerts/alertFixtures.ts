import type { Backend } from '../../../backend/server';
import { stationBoard } from '../../../backend/world/boards/stationBoard';
import { dateText } from '../../../backend/world/clock';
import type { DisruptionAlert as StoredAlert } from '../../../backend/world/journeyAlerts';
import { requireStation } from '../../../backend/world/stations';
import { type Train, trainByRid } from '../../../backend/world/timetable/trains';
import type { DisruptionAlert } from './records';

type World = Backend['world'];

export const tonbridge = { name: 'Tonbridge', crs: 'TON', nlc: requireStation('TON').nlc };
export const londonBridge = {
  name: 'London Bridge',
  crs: 'LBG',
  nlc: requireStation('LBG').nlc,
};

const trains = new WeakMap<World, Train>();

/** A coming train from Tonbridge to London Bridge, always the same one; it runs to time until a test changes it. */
export const getTrain = (world: World) => {
  const known = trains.get(world);
  if (known) {
    return known;
  }
  const ends = [requireStation('TON'), requireStation('LBG')] as const;
  const findRow = () => stationBoard(ends[0], 'departure', ends[1], world).departures.at(-1);
  let row = findRow();
  if (!row) {
    // No train runs at night.
    world.clock.set(`${dateText(world.clock.now())}T23:00:00`);
    row = findRow();
  }
  const train = trainByRid(row?.id ?? '');
  if (!train) {
    throw new Error('No train runs today.');
  }
  world.running.set(train.rid, {});
  trains.set(world, train);
  return train;
};

/** Gives a customer an alert for one date, about the train that `getTrain` returns. */
export const addAlert = (
  world: World,
  customerId: number,
  fields: Partial<DisruptionAlert> = {},
) => {
  const { uid, date } = getTrain(world);
  const ends = { origin: 'TON', destination: 'LBG' };
  const alert = {
    ...ends,
    cocsCustomerId: customerId,
    originStationDetail: tonbridge,
    destinationStationDetail: londonBridge,
    departureTime: '10:00:00',
    departureDate: date,
    alertForever: false,
    alertFrom: date,
    alertTo: date,
    daysOfWeek: [],
    isStationAlert: false,
    isCloudMessageNotification: true,
    isEmailNotification: false,
    legs: [
      {
        ...ends,
        trainUid: uid,
        departureTime: '10:00:00',
        arrivalTime: '10:30:00',
        groupId: 1,
        legOrder: 1,
      },
    ],
    ...fields,
  };
  world.journeyAlerts.add(customerId, alert as unknown as StoredAlert);
  return world.journeyAlerts.of(customerId).disruption.at(-1) as StoredAlert;
};
