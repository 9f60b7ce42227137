/*
 * Tests the train search against a test back end, and the choice of the last stop on its own.
 * Faults added to the back end supply the answers of the location service and of the lookups, and
 * the requests it received show what was sent. The tests of `findStation` need no requests, only
 * made-up stops, with a fixed clock where the time decides.
 */
import { startBackend } from '@/app/testing/startBackend';
import { aCallingPoint, at, momentAt } from '@/model/live/liveFixtures';
import { findStation } from './findStation';
import { postDetectTrains } from './postDetectTrains';

const backend = startBackend();
const detect = '/outside/train-location/detect';
const lookups = /^GET .departure-boards.service/;

/** The service knows these trains, the back end all but those that fail. */
const answerWith = (count: number) =>
  backend.faults.add({
    path: detect,
    body: {
      trains: Array.from({ length: count }, (_, index) => ({
        rid: `${index}`,
        probability: index,
      })),
    },
  });
const knowTrains = () =>
  backend.faults.add({ path: /^\/departure-boards/, body: { operator: 'Orvane', locations: [] } });

test('looks up the first five trains near the phone, and puts the likely ones first', async () => {
  knowTrains();
  // Train 3 is missing from the expected result, so this fault has to win over the general one
  // added before it.
  backend.faults.add({ path: '/departure-boards/service/3', status: 500 });
  // Each probability equals the index. The cut to five goes by the order of the answer, so 5 and 6
  // are not looked up although they are the most probable; 3 fails, and 4, 2, 1, 0 remain.
  answerWith(7);
  const trains = await postDetectTrains(51, -0.1, 0);
  expect(trains.map(({ rid }) => rid)).toEqual(['4', '2', '1', '0']);
  expect(trains[0]?.operator).toBe('Orvane');
  expect(backend.received(lookups)).toHaveLength(5);
  const [request] = backend.received(`POST ${detect}`);
  // The customer's token must not go to the outside service.
  expect(request?.headers['x-access-token']).toBeUndefined();
  // The accuracy passed in was 0, which the payload replaces with 10; the speed was left out and
  // gets its default.
  expect(request?.body).toEqual({
    accuracy: 10,
    ts: expect.any(String),
    lat: 51,
    lon: -0.1,
    speed: 10,
    bearing: null,
    include_on_network_probability: true,
    include_nearby_stops: true,
    include_rsid: true,
  });
});

test.each([
  ['no trains', { body: { trains: [] } }, 'SignalBoxEmptyResponse', 'No trains found'],
  ['an odd answer', { body: 'Nothing' }, 'SignalBoxEmptyResponse', 'No trains found'],
  ['no answer', { drop: true }, 'SignalBoxError', 'Network Error'],
  ['a refusal', { status: 403 }, 'SignalBoxError', 'Request failed with status code 403'],
])('%s', async (_, fault, name, message) => {
  backend.faults.add({ path: detect, ...fault });
  await expect(postDetectTrains(51, -0.1)).rejects.toMatchObject({ name, message });
  // A failed detection has to end the search before any lookup.
  expect(backend.received(lookups)).toHaveLength(0);
});

test('trains that the back end does not know', async () => {
  answerWith(2);
  await expect(postDetectTrains(51, -0.1)).rejects.toMatchObject({
    name: 'GetTrainRIDError',
    message: 'Error getting train RID failed 2 requests ',
  });
});

// At 10:12 the stops of 10:00 and 10:10 are reached, so the place is 1 and the next stop, index 2,
// is the last.
test.each([
  ['has reached no other stop', '09:00', 0, false],
  ['is on its way', '10:12', 1, true],
  ['has arrived', '10:25', 2, false],
])('a train that %s', (_, now, place, isNextlastStation) => {
  jest.spyOn(Date, 'now').mockReturnValue(momentAt(now).getTime());
  const stops = ['10:00', '10:10', '10:20'].map((time) =>
    aCallingPoint({ crs: time, sta: at(time), eta: at(time) }),
  );
  expect(findStation(stops)).toEqual({
    prev: stops[place],
    next: stops[place + 1],
    isPrevLastStation: place === 2,
    isNextlastStation,
  });
});

test('a train that leaves out its first stops was last at the one where it starts', () => {
  const stops = ['AAA', 'BBB', 'CCC'].map((crs) =>
    aCallingPoint({ crs, sta: at('10:00'), isCancelled: crs === 'AAA' }),
  );
  expect(findStation(stops)).toMatchObject({ prev: stops[1], next: stops[2] });
});
