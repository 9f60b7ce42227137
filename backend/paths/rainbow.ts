import { AppTenants } from '@/config/tenants';
import { type Family, Refusal } from '../http';
import { routeStatuses } from '../world/routeStatus';

/** How the operators' routes and the lines of London run. */
export const rainbow: Family = (api, world) => {
  api.get('/rainbow/tfl', (c) => c.json(world.londonLines.list()));

  api.get('/rainbow/:tenant', (c) => {
    const tenant = Object.values(AppTenants).find((one) => one === c.req.param('tenant'));
    if (!tenant) {
      throw new Refusal(404, `There is no tenant "${c.req.param('tenant')}".`);
    }
    return c.json(routeStatuses(tenant, world));
  });
};
