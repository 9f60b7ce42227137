import type { ExpoConfig } from 'expo/config';

const readUpdates = (variables: Record<string, string>) => {
  const before = process.env;
  process.env = { ...before, ...variables };
  jest.resetModules();
  try {
    return jest.requireActual<ExpoConfig>('../app.config').updates;
  } finally {
    process.env = before;
  }
};

const release = {
  ENV_TYPE: 'PROD',
  UPDATES_URL: 'https://updates.example',
  UPDATES_PROJECT_ID: 'project',
  UPDATES_CERTIFICATE: 'certificates/updates.pem',
};

test('a development build takes no updates', () => {
  expect(readUpdates({})).toMatchObject({ enabled: false });
});

test('a release takes signed updates only', () => {
  expect(readUpdates(release)).toMatchObject({
    url: 'https://updates.example/project',
    codeSigningCertificate: 'certificates/updates.pem',
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
  });
});

test.each([
  [{ UPDATES_URL: 'http://updates.example' }, 'must begin with https://'],
  [{ UPDATES_CERTIFICATE: '' }, 'UPDATES_CERTIFICATE must name the file'],
])('a release with %j is not built', (change, sentence) => {
  expect(() => readUpdates({ ...release, ...change })).toThrow(sentence);
});
