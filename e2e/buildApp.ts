import { spawnSync } from 'node:child_process';
import path from 'node:path';

const root = path.resolve(__dirname, '..');
/** Another folder lets two runs go on at the same time. */
export const buildFolder = path.resolve(root, process.env.JOURNEYS_FOLDER ?? 'dist/journeys');

export const exportWebEdition = (project: string, output: string) => {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [require.resolve('expo/bin/cli'), 'export', '--platform', 'web', '--output-dir', output],
    {
      cwd: project,
      env: {
        ...process.env,
        APP_TENANT: 'kelvora',
        APP_ENV: 'dev',
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
        CI: '1',
      },
      encoding: 'utf8',
    },
  );
  if (status !== 0) {
    throw new Error(`The web edition could not be built.\n${stdout}\n${stderr}`);
  }
};

/** Playwright runs it once, before the first test. */
export default function buildApp() {
  exportWebEdition(root, buildFolder);
}
