import type { HttpBindings } from '@hono/node-server';
import type { Context, Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { z } from 'zod';
import type { AppTenants } from '@/config/tenants';
import type { Customer } from './world/customers';
import type { World } from './world/world';

export type Environment = {
  Bindings: HttpBindings;
  Variables: {
    tenant: AppTenants;
    /** The customer whose `x-customer-token` came with the request. */
    customer?: Customer;
    /** Why the request was refused, for the log. */
    refusal?: string;
  };
};

export type Api = Hono<Environment>;
export type Request = Context<Environment>;

/** Adds a group of related paths. Add fixed paths before those with a `:parameter`. */
export type Family = (api: Api, world: World) => void;

/** Throw it to end a request with the back end's usual error body. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    message: string,
    readonly code: number = status,
  ) {
    super(message);
  }
}

/** The usual response; the fields of `more`, such as `pagination`, are added beside `result`. */
export const answer = (c: Request, result: unknown, more: Record<string, unknown> = {}) =>
  c.json({ result, ...more });

const check = <Schema extends z.ZodType>(what: string, value: unknown, schema: Schema) => {
  const read = schema.safeParse(value);
  if (!read.success) {
    const faults = read.error.issues.map(({ path, message }) => `"${path.join('.')}" ${message}`);
    throw new Refusal(400, `The ${what} is not as agreed: ${faults.join('; ')}`);
  }
  return read.data;
};

/** Parses the JSON body, or refuses the request with a message that names the wrong fields. */
export const readBody = async <Schema extends z.ZodType>(c: Request, schema: Schema) =>
  check('body', await c.req.json().catch(() => undefined), schema);

/** All values are texts; for a repeated parameter use `c.req.queries`. */
export const readQuery = <Schema extends z.ZodType>(c: Request, schema: Schema) =>
  check('query', c.req.query(), schema);

/** The signed-in customer; a guest's request gets 401. */
export const signedInCustomer = (c: Request) => {
  const customer = c.get('customer');
  if (!customer) {
    throw new Refusal(401, 'Only for signed-in customers.');
  }
  return customer;
};

/** The customer with this id, who must be the signed-in one. */
export const customerNamed = (c: Request, id: string | undefined) => {
  const customer = signedInCustomer(c);
  if (id !== String(customer.id)) {
    throw new Refusal(404, 'No such customer, or not the one who is signed in.');
  }
  return customer;
};

/** The customer whose `:customerId` is in the path, who must be the signed-in one. */
export const customerOfPath = (c: Request) => customerNamed(c, c.req.param('customerId'));
