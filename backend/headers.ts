import { createMiddleware } from 'hono/factory';
import { isAccessToken, tenantOfBrand } from './brands';
import { type Environment, Refusal } from './http';
import type { World } from './world/world';

/**
 * Reads from the headers which build, brand and customer a request comes from. Only an unknown or
 * expired customer token may get 401, because that makes the app refresh its tokens.
 */
export const checkHeaders = (world: World) =>
  createMiddleware<Environment>(async (c, next) => {
    if (!isAccessToken(c.req.header('x-access-token'))) {
      throw new Refusal(403, 'The header "x-access-token" is missing or wrong.');
    }
    const tenant = tenantOfBrand(c.req.header('x-brand-id') ?? c.req.query('X-Brand-ID'));
    if (!tenant) {
      throw new Refusal(400, 'The header "X-Brand-ID" is missing or names no brand.');
    }
    c.set('tenant', tenant);

    const token = c.req.header('x-customer-token');
    if (token) {
      const customerId = world.tokens.customerIdOf(token);
      const customer = customerId === undefined ? undefined : world.customers.byId(customerId);
      if (!customer) {
        throw new Refusal(401, 'The customer token is unknown or has expired.');
      }
      c.set('customer', customer);
    }
    return next();
  });
