import { AppTenants } from '@/config/tenants';
import { routeStatuses } from './world/routeStatus';
import { createWorld } from './world/world';

test('a route whose trains are all cancelled has no service', () => {
  const world = createWorld();
  world.clock.set('2026-07-01T10:00:00');
  const read = () => routeStatuses(AppTenants.FENNAVAR, world).map(({ summary }) => summary);
  expect(read()).toContain('Good service');
  jest.spyOn(world.running, 'of').mockReturnValue({ delay: 0, isHeld: false, cancelled: 'all' });
  expect(new Set(read())).toEqual(new Set(['No service']));
});
