import { z } from 'zod';
import { answer, customerOfPath, type Family, Refusal, readBody, readQuery } from '../http';
import { type Customer, profileOf } from '../world/customers';

const signIn = z.object({
  username: z.string(),
  password: z.string(),
  grant_type: z.literal('password'),
  session_short: z.literal(false),
});

const refresh = z.object({
  grant_type: z.literal('refresh_token'),
  session_short: z.literal(false),
  token: z.string(),
});

const registration = z.object({
  title: z.enum(['Mr', 'Mrs', 'Miss', 'Ms', 'Dr', 'Mx']),
  firstNames: z.string().min(1),
  surname: z.string().min(1),
  email: z.email(),
  password: z.string().min(8),
  telephoneNumber: z.string().nullish(),
  dateOfBirth: z.iso.date().nullish(),
  isRequestingSmartcard: z.boolean(),
  preferences: z
    .object({
      emailServiceUpdates: z.boolean(),
      emailPromotions: z.boolean(),
      emailProducts: z.boolean(),
      autoDelayRepay: z.boolean(),
      smsServiceUpdates: z.boolean(),
      smsPromotions: z.boolean(),
      smsProducts: z.boolean(),
      isOver16: z.boolean(),
    })
    .partial(),
  address: z
    .object({
      line1: z.string(),
      line2: z.string().optional(),
      line3: z.string().optional(),
      town: z.string(),
      postCode: z.string(),
      country: z.literal('GBR'),
    })
    .nullable(),
});

const bankAccount = z.object({
  sortCode: z.string().regex(/^\d{6}$/),
  accountNumber: z.string().regex(/^\d{8}$/),
});

const device = z.object({
  authority: z.literal('firebase'),
  deviceName: z.string(),
  deviceToken: z.string().min(1),
});

const allowedWrongPasswords = 5;

/** Throws unless the customer may sign in with this password. */
const checkPassword = (customer: Customer | undefined, password: string) => {
  if (customer && customer.wrongPasswords >= allowedWrongPasswords) {
    throw new Refusal(400, 'Too many attempts: reset the password.', 8034);
  }
  if (customer?.password !== password) {
    if (customer) {
      customer.wrongPasswords += 1;
    }
    throw new Refusal(400, 'Wrong e-mail address or password.', 8033);
  }
  if (customer.block) {
    const code = customer.block === 'dormant' ? 8035 : 8036;
    throw new Refusal(400, `The account is ${customer.block}.`, code);
  }
  customer.wrongPasswords = 0;
  return customer;
};

/** Accounts, sign-in and the phones that receive push messages. */
export const customers: Family = (api, world) => {
  api.post('/customers/auth', async (c) => {
    const { username, password } = await readBody(c, signIn);
    const customer = checkPassword(world.customers.byEmail(username), password);
    const { id, firstNames, surname, email, isOver16, smartcardRegistered } = customer;
    return answer(c, {
      ...world.tokens.issue(id),
      customer: { id, firstNames, surname, email, isOver16, smartcardRegistered },
    });
  });

  api.post('/customers/auth/refresh', async (c) => {
    const tokens = world.tokens.refresh((await readBody(c, refresh)).token);
    if (!tokens) {
      throw new Refusal(401, 'The refresh token is unknown or has expired.');
    }
    return answer(c, tokens);
  });

  /** Stands in for the whole reset by e-mail; the password stays the same. */
  api.post('/customers/reset-password', async (c) => {
    const { email } = await readBody(c, z.object({ email: z.string() }));
    const customer = world.customers.byEmail(email);
    if (customer) {
      customer.wrongPasswords = 0;
      customer.block = undefined;
    }
    return answer(c, {});
  });

  api.post('/customers', async (c) => {
    const { address, isRequestingSmartcard, ...given } = await readBody(c, registration);
    if (world.customers.byEmail(given.email)) {
      throw new Refusal(400, 'Email address in use');
    }
    const addressId = String(world.newId());
    const customer = world.customers.add({
      ...given,
      telephoneNumber: given.telephoneNumber ?? null,
      dateOfBirth: given.dateOfBirth ?? null,
      isOver16: given.preferences.isOver16 ?? true,
      addresses: address
        ? [{ ...address, id: addressId, name: '', default: true, isSmartcard: false }]
        : [],
    });
    const profile = profileOf(customer, world.tokens.issue(customer.id));
    return answer(c, { ...profile, created: customer.created });
  });

  /** Every account exists but those of bank 000000. */
  api.get('/customers/validation/bacs-lookup', (c) => {
    const { sortCode } = readQuery(c, bankAccount);
    if (Number(sortCode) === 0) {
      throw new Refusal(400, 'There is no such bank.');
    }
    return answer(c, {});
  });

  api.get('/customers/:customerId', (c) => {
    const customer = customerOfPath(c);
    return answer(c, profileOf(customer, world.tokens.issue(customer.id)));
  });

  api.post('/customers/:customerId/device-registration', async (c) => {
    const customer = customerOfPath(c);
    const registered = { id: world.newId(), ...(await readBody(c, device)) };
    world.customers.forgetDevice(({ deviceToken }) => deviceToken === registered.deviceToken);
    customer.devices.push(registered);
    return answer(c, { id: registered.id });
  });

  api.delete('/customers/:customerId/device-registration/:registrationId', (c) => {
    customerOfPath(c);
    world.customers.forgetDevice(({ id }) => String(id) === c.req.param('registrationId'));
    return answer(c, {});
  });
};
