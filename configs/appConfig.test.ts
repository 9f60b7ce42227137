import fs from 'node:fs';
import path from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { tenantConfigs } from '@/config/tenantConfig';

const readConfig = (variables: Record<string, string>) => {
  const before = process.env;
  process.env = { ...before, ...variables };
  jest.resetModules();
  try {
    return jest.requireActual<ExpoConfig>('../app.config');
  } finally {
    process.env = before;
  }
};

const getPlugins = ({ plugins = [] }: ExpoConfig) =>
  Object.fromEntries(plugins.map((plugin) => [plugin].flat()));

test.each(['fennavar', 'kelvora', 'orvane', 'pemberlo', 'quindle', 'velmoor'] as const)(
  'a phone build of %s has its pictures and its number',
  (tenant) => {
    const config = readConfig({ APP_TENANT: tenant, BUILD_NUMBER: '417' });
    const { android, icon, ios } = config;
    expect([android?.versionCode, ios?.buildNumber]).toEqual([417, '417']);
    const notifications = getPlugins(config)['expo-notifications'];
    // Without a splash picture, Android refuses to link the app.
    for (const picture of [icon, android?.adaptiveIcon?.foregroundImage, notifications.icon]) {
      expect(picture).toContain(tenant);
      expect(fs.existsSync(path.join(__dirname, '..', `${picture}`))).toBe(true);
    }
    expect(notifications.defaultChannel).toBe(tenantConfigs[tenant].channels[0]?.channelId);
  },
);

const release = {
  ENV_TYPE: 'PROD',
  UPDATES_URL: 'https://updates.example',
  UPDATES_PROJECT_ID: 'project',
  UPDATES_CERTIFICATE: 'certificates/updates.pem',
};

test('a development build takes no updates', () => {
  expect(readConfig({}).updates).toMatchObject({ enabled: false });
});

test('a release takes signed updates only', () => {
  expect(readConfig(release).updates).toMatchObject({
    url: 'https://updates.example/project',
    codeSigningCertificate: 'certificates/updates.pem',
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  });
});

test.each([
  [{ UPDATES_URL: 'http://updates.example' }, 'must begin with https://'],
  [{ UPDATES_CERTIFICATE: '' }, 'UPDATES_CERTIFICATE must name the file'],
])('a release with %j is not built', (change, sentence) => {
  expect(() => readConfig({ ...release, ...change })).toThrow(sentence);
});

test('a build holds the modules of the services that it has keys for', () => {
  const keys = {
    GOOGLE_SERVICES_FILE: 'google-services.json',
    GOOGLE_SERVICES_INFO_FILE: 'GoogleService-Info.plist',
    FACEBOOK_APP_ID: '1',
    FACEBOOK_CLIENT_TOKEN: 'token',
  };
  const plugins = getPlugins(readConfig({ ...release, ...keys }));
  expect(plugins).toHaveProperty(['@react-native-firebase/app']);
  expect(plugins).toHaveProperty(['react-native-fbsdk-next']);
  expect(plugins).not.toHaveProperty(['@sentry/react-native/expo']);
  expect(plugins['./configs/withoutModules']).toContain('@sentry/react-native');
  expect(plugins['./configs/withoutModules']).not.toContain('@react-native-firebase/app');
  // What would start the social network before anybody has agreed.
  expect(plugins['./configs/withoutModules']).toContain('react-native-fbsdk-next');

  const development = getPlugins(readConfig(keys));
  expect(development).not.toHaveProperty(['@react-native-firebase/app']);
  expect(development['./configs/withoutModules']).toContain('@react-native-firebase/app');
});
