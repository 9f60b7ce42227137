import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { readEnvironment } from './environment';

const tenants = ['fennavar', 'kelvora', 'orvane', 'pemberlo', 'quindle', 'velmoor'];
const development = tenants.flatMap((tenant) =>
  fs
    .readdirSync(path.join(__dirname, tenant))
    .filter((name) => /dev|debug/.test(name))
    .map((name) => [tenant, name.replace('.env.', '')]),
);

test.each(development)('%s %s is complete', (APP_TENANT, APP_ENV) => {
  expect(readEnvironment({ APP_TENANT, APP_ENV })).toMatchObject({ APP_TENANT, ENV_TYPE: 'DEV' });
});

test('without a choice the build is for kelvora in development', () => {
  expect(readEnvironment({})).toEqual(readEnvironment({ APP_TENANT: 'kelvora', APP_ENV: 'dev' }));
});

describe('a file with one changed line', () => {
  let folder: string;
  const read = (line: string, variables = {}) => {
    const [key] = line.split('=');
    const file = fs.readFileSync(path.join(__dirname, 'kelvora/.env.dev'), 'utf8');
    fs.writeFileSync(
      path.join(folder, 'kelvora/.env.dev'),
      file.replace(new RegExp(`^${key}=.*$`, 'm'), line),
    );
    return readEnvironment(variables, folder);
  };

  beforeEach(() => {
    folder = fs.mkdtempSync(path.join(os.tmpdir(), 'configs-'));
    fs.mkdirSync(path.join(folder, 'kelvora'));
  });
  afterEach(() => fs.rmSync(folder, { recursive: true }));

  test.each([
    ['APP_TENANT=quindle', 'must name the tenant of its folder: APP_TENANT=kelvora.'],
    ['API_URL=', 'and the process environment give no API_URL.'],
    ['NATIVE_DR_ENABLED=TRUE', 'is "TRUE", but must be "true" or "false".'],
    ['DR_LEGS_LIMIT=five', 'is "five", but must consist of digits.'],
    ['REFUND_URL=www.example', 'is "www.example", but must be a whole web address.'],
    ['POLICE_PHONE_NUMBER=01632960101', 'would lose its leading 0: begin with the country code.'],
  ])('%s stops the build', (line, sentence) => {
    expect(() => read(line)).toThrow(sentence);
  });

  test('a variable of the process goes before the file, an empty one does not', () => {
    const variables = { API_URL: 'https://api.example', NLC: '', HOME: '/home/me' };

    const settings = read('API_URL=', variables);

    expect(settings).toMatchObject({ API_URL: 'https://api.example', NLC: '1234' });
    expect(settings).not.toHaveProperty('HOME');
  });
});

test.each([
  [{ APP_TENANT: 'nobody' }, `APP_TENANT is "nobody", but must be one of ${tenants.join(', ')}.`],
  [
    { APP_TENANT: 'pemberlo', APP_ENV: 'staging' },
    'APP_ENV is "staging", but for pemberlo must be one of dev, dev.zarn, prod.',
  ],
  [{ APP_ENV: 'prod' }, /give no X_BRAND_ID, NLC, APPLE_APP_ID, API_URL, .*UPDATES_PROJECT_ID\.$/],
])('%o stops the build', (variables, sentence) => {
  expect(() => readEnvironment(variables)).toThrow(sentence);
});
