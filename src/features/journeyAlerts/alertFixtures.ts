import type { Backend } from '../../../backend/server';
import { stationBoard } from '../../../backend/world/boards/stationBoard';
import type { DisruptionAlert as StoredAlert } from '../../../backend/world/journeyAlerts';
import { requireStation } from '../../../backend/world/stations';
import { trainByRid } from '../../../backend/world/timetable/trains';
import type { DisruptionAlert } from './records';

type World = Backend['world'];

export const tonbridge = { name: 'Tonbridge', crs: 'TON', nlc: requireStation('TON').nlc };
export const londonBridge = {
  name: 'London Bridge',
  crs: 'LBG',
  nlc: requireStation('LBG').nlc,
};

/** The next train from Tonbridge to London Bridge. */
export const getTrain = (world: World) => {
  const ends = [requireStation('TON'), requireStation('LBG')] as const;
  const [row] = stationBoard(ends[0], 'departure', ends[1], world).departures;
  const train = trainByRid(row?.id ?? '');
  if (!train) {
    throw new Error('No train runs any more today.');
  }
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
