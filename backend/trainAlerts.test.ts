import { startBackend } from '@/app/testing/startBackend';
import { addAlert, getTrain } from '@/features/journeyAlerts/alertFixtures';
import type { DisruptionAlert } from '@/features/journeyAlerts/records';

const backend = startBackend();
const customerId = 100002;

/** A Wednesday. */
beforeEach(() => backend.world.clock.set('2026-07-01T10:00:00'));

const disrupt = (state: object) => backend.control(`trains/${getTrain(backend.world).rid}`, state);
const getSent = () => backend.world.journeyAlerts.of(customerId).sent;

test.each<[string, Partial<DisruptionAlert>, number]>([
  ['for its date', {}, 1],
  ['for another date', { departureDate: '2026-07-02' }, 0],
  [
    'for its day',
    { alertForever: true, alertFrom: null, alertTo: null, daysOfWeek: ['WEDNESDAY'] },
    1,
  ],
  ['for another day', { alertFrom: null, alertTo: null, daysOfWeek: ['THURSDAY'] }, 0],
  ['that has ended', { alertFrom: null, alertTo: '2026-06-30', daysOfWeek: ['WEDNESDAY'] }, 0],
  ['for other trains', { legs: [] }, 0],
])('an alert %s hears of a late train', async (_which, fields, count) => {
  addAlert(backend.world, customerId, fields);
  await disrupt({ delay: 12 });
  expect(getSent()).toHaveLength(count);
});

test('a pause holds alerts back on its days only', async () => {
  const alert = addAlert(backend.world, customerId);
  backend.world.journeyAlerts.mute(alert, { muteFrom: '2026-07-02', muteUntil: null });
  await disrupt({ delay: 12 });
  backend.world.journeyAlerts.mute(alert, { muteFrom: '2026-07-01', muteUntil: '2026-07-01' });
  await disrupt({ cancelled: 'all' });
  expect(getSent().map(({ alertType }) => alertType)).toEqual(['SERVICE_DELAY']);
});

test('each change is told once, newest first', async () => {
  addAlert(backend.world, customerId);
  for (const state of [{ delay: 12 }, { delay: 12 }, { cancelled: 'all' }, {}, { isHeld: true }]) {
    await disrupt(state);
  }
  expect(getSent().map(({ alertType }) => alertType)).toEqual([
    'INDETERMINATE_DELAY',
    'SERVICE_REINSTATED',
    'SERVICE_CANCELLED',
    'SERVICE_DELAY',
  ]);
});
