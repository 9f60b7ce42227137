const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');
const { URL } = require('node:url');
const { parseEnv } = require('node:util');
const { version } = require('../package.json');
const keys = require('./keys');

const allKeys = Object.keys(keys);
const keysOfKind = (...kinds) => allKeys.filter((key) => kinds.includes(keys[key]));

/** The app holds these as numbers, which have no leading zero. */
const numericPhoneKeys = [
  'POLICE_PHONE_NUMBER',
  'TRANSPORT_POLICE_PHONE_NUMBER',
  'TRANSPORT_POLICE_TEXT_NUMBER',
  'TRANSPORT_POLICE_TEXT_RELAY_NUMBER',
];

/** What a value must look like; the sentence ends an error message. */
const forms = [
  {
    keys: keysOfKind('switch'),
    isKept: (value) => ['true', 'false'].includes(value),
    rule: 'must be "true" or "false"',
  },
  {
    keys: [
      'BUILD_NUMBER',
      ...numericPhoneKeys,
      ...allKeys.filter((key) => /^MAX_|_(INTERVAL|LIMIT|TIMEOUT)$/.test(key)),
    ],
    isKept: (value) => /^\d+$/.test(value),
    rule: 'must consist of digits',
  },
  {
    keys: allKeys.filter((key) => /(?<!DEEPLINK|MARKET)_(URL|LINK|API)$/.test(key)),
    isKept: (value) => URL.canParse(value),
    rule: 'must be a whole web address',
  },
];

const findFile = (tenant, environment, folder) => {
  const tenants = fs
    .readdirSync(folder, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map(({ name }) => name);
  if (!tenants.includes(tenant)) {
    throw new Error(`APP_TENANT is "${tenant}", but must be one of ${tenants.join(', ')}.`);
  }

  const environments = fs
    .readdirSync(path.join(folder, tenant))
    .filter((name) => name.startsWith('.env.'))
    .map((name) => name.slice('.env.'.length));
  if (!environments.includes(environment)) {
    throw new Error(
      `APP_ENV is "${environment}", but for ${tenant} must be one of ${environments.join(', ')}.`,
    );
  }
  return path.join(folder, tenant, `.env.${environment}`);
};

const check = (settings, file) => {
  const missing = keysOfKind('required', 'build').filter((key) => !settings[key]);
  if (missing.length > 0) {
    throw new Error(`${file} and the process environment give no ${missing.join(', ')}.`);
  }
  for (const { keys: formed, isKept, rule } of forms) {
    const wrong = formed.find((key) => settings[key] && !isKept(settings[key]));
    if (wrong) {
      throw new Error(`${wrong} of ${file} is "${settings[wrong]}", but ${rule}.`);
    }
  }
  for (const key of numericPhoneKeys) {
    if (settings[key].startsWith('0')) {
      throw new Error(`${key} of ${file} would lose its leading 0: begin with the country code.`);
    }
  }
};

/** @param {Record<string, string | undefined>} [variables] */
const chooseBuild = ({ APP_TENANT, APP_ENV } = process.env) => ({
  tenant: APP_TENANT || 'kelvora',
  environment: APP_ENV || 'dev',
});

/**
 * The settings of the build that APP_TENANT and APP_ENV name: those of its environment file, save
 * where a variable of the same name has a value. So secrets can stay on the build machine.
 *
 * @param {Record<string, string | undefined>} [variables]
 * @returns {Record<string, string>}
 */
const readEnvironment = (variables = process.env, folder = __dirname) => {
  const { tenant, environment } = chooseBuild(variables);
  const file = findFile(tenant, environment, folder);
  const written = parseEnv(fs.readFileSync(file, 'utf8'));
  if (written.APP_TENANT !== tenant) {
    throw new Error(`${file} must name the tenant of its folder: APP_TENANT=${tenant}.`);
  }

  const settings = {};
  for (const key of allKeys) {
    const value = variables[key] || written[key];
    if (value !== undefined) settings[key] = value;
  }
  check(settings, file);
  return settings;
};

/**
 * Writes the settings and the app's version where the bundler and the test runner find them, and
 * returns that place. It depends on the content, so that builds side by side never read each other's.
 */
const writeEnvironment = () => {
  const settings = { ...readEnvironment(), APP_VERSION: version };
  const names = ['APP_VERSION', ...keysOfKind('required', 'optional', 'switch')];
  const content = JSON.stringify(settings, names, 2);
  const hash = createHash('sha256').update(content).digest('hex').slice(0, 8);
  const folder = path.join(__dirname, '../.expo/build-environment');
  const { tenant, environment } = chooseBuild();
  const file = path.join(folder, `${tenant}.${environment}.${hash}.json`);

  if (!fs.existsSync(file)) {
    fs.mkdirSync(folder, { recursive: true });
    const draft = `${file}.${process.pid}`;
    fs.writeFileSync(draft, content);
    fs.renameSync(draft, file);
  }
  return file;
};

module.exports = { chooseBuild, readEnvironment, writeEnvironment };
