import { type Backend, startBackend } from './server';
import { createTestClient } from './testClient';
import { timeAt } from './world/timetable/serviceDay';

let backend: Backend;
let api: ReturnType<typeof createTestClient>;

const now = '2026-07-01T08:00:00';

beforeAll(async () => {
  backend = await startBackend();
  api = createTestClient(backend.url);
});
afterAll(() => backend.close());
beforeEach(() => backend.world.clock.set(now));

const readBoard = async (path: string) => (await api.get(`/departure-boards/${path}`)).data;
type Row = Awaited<ReturnType<typeof readBoard>>['departures'][number];
const findRow = async (path: string, id: string): Promise<Row> =>
  (await readBoard(path)).departures.find((row: Row) => row.id === id);

test('a train is late, held or cancelled on its boards as in its own record', async () => {
  const { departures } = await readBoard('departures/from/TON/to/CHX');
  expect(departures.length).toBeGreaterThan(3);
  const { id, std, to } = departures.find((row: Row) => row.std > timeAt(now, 20));
  const arrivals = 'arrivals/to/CHX/from/TON';
  const ownStop = async () =>
    (await api.get(`/departure-boards/service/${id}`)).data.locations.find(
      ({ crs }: { crs: string }) => crs === 'TON',
    );

  backend.world.running.set(id, { delay: 12 });
  const late = { std, etd: timeAt(std, 12), isDeparted: false };
  expect(await findRow('departures/from/TON', id)).toMatchObject(late);
  expect(await findRow(arrivals, id)).toMatchObject({ sta: to.sta, eta: timeAt(to.sta, 12) });
  expect(await ownStop()).toMatchObject({ std, etd: late.etd });

  backend.world.running.set(id, { isHeld: true });
  expect(await findRow('departures/from/TON', id)).toMatchObject({ isDelayed: true, etd: null });
  expect(await ownStop()).toMatchObject({ std, isDelayed: true });

  backend.world.running.set(id, { cancelled: 'end' });
  expect(await findRow('departures/from/TON/to/CHX', id)).toMatchObject({
    to: { isCancelled: true },
  });
});

test('a board moves with the clock, over midnight as well', async () => {
  const [first] = (await readBoard('departures/from/TON')).departures;
  backend.world.clock.set(timeAt(first.etd ?? first.std, 1));
  expect(await findRow('departures/from/TON', first.id)).toMatchObject({ isDeparted: true });
  backend.world.clock.set(timeAt(first.etd ?? first.std, 5));
  expect(await findRow('departures/from/TON', first.id)).toBeUndefined();

  backend.world.clock.set('2026-07-01T23:30:00');
  const { departures } = await readBoard('arrivals/to/TON');
  expect(departures.some(({ sta }: Row) => sta > '2026-07-02')).toBe(true);
  expect((await api.get('/departure-boards/departures/from/XXX')).status).toBe(404);
});

test('a train divides into two, each of which names the other', async () => {
  const { departures } = await readBoard('departures/from/VIC/to/LWS');
  const [front, rear] = departures.filter(
    ({ id }: Row, place: number) => id === departures[place ^ 1]?.id,
  );
  expect(front.id).toBe(rear.id);
  const names = [front, rear].map(({ destination }: Row) => destination.locationName);
  expect(names).toEqual(['Eastbourne', 'Seaford']);

  const associationAtLewes = async (id: string) =>
    (await api.get(`/departure-boards/service/${id}`)).data.locations.find(
      ({ crs }: { crs: string }) => crs === 'LWS',
    ).associations[0];
  const { category, serviceId } = await associationAtLewes(front.id);
  expect(category).toBe('Divide');
  expect(await associationAtLewes(serviceId)).toEqual({ category, serviceId: front.id });
});
