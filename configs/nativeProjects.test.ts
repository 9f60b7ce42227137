import { execFileSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';

const root = path.join(__dirname, '..');
let folder: string;
const read = (file: string) => fs.readFileSync(path.join(folder, file), 'utf8');

beforeAll(() => {
  folder = fs.mkdtempSync(path.join(os.tmpdir(), 'native-'));
  for (const name of ['app.config.js', 'configs', 'node_modules', 'src']) {
    fs.symlinkSync(path.join(root, name), path.join(folder, name));
  }
  fs.copyFileSync(path.join(root, 'package.json'), path.join(folder, 'package.json'));
  const cli = require.resolve('expo/bin/cli');
  execFileSync(process.execPath, [cli, 'prebuild', '--no-install'], {
    cwd: folder,
    env: {
      ...process.env,
      APP_TENANT: 'quindle',
      APP_ENV: 'android.debug',
      CI: '1',
      EXPO_OFFLINE: '1',
    },
  });
});
afterAll(() => fs.rmSync(folder, { recursive: true }));

test('the stores take what the native projects ask for', () => {
  const info = read('ios/Norvella/Info.plist');
  // The location library could read movements, and the App Store wants a sentence for that.
  expect(info).toContain('<key>NSMotionUsageDescription</key>');
  expect(info).toMatch(
    /UIBackgroundModes<\/key>\s*<array>\s*<string>remote-notification<\/string>\s*<\/array>/,
  );

  const manifest = read('android/app/src/main/AndroidManifest.xml');
  for (const name of ['READ_MEDIA_IMAGES', 'READ_MEDIA_VISUAL_USER_SELECTED']) {
    expect(manifest).toContain(`"android.permission.${name}" tools:node="remove"`);
  }
  // Without it, `expo-screen-capture` ends the app on Android 14.
  expect(manifest).not.toContain('DETECT_SCREEN_CAPTURE');
});

test('a native build keeps the brand and the environment of its project', () => {
  const choice = execFileSync('sh', ['-c', '. ios/.xcode.env; echo $APP_TENANT $APP_ENV'], {
    cwd: folder,
  });
  expect(`${choice}`).toBe('quindle android.debug\n');
  expect(read('ios/Podfile')).toMatch(/^ENV\['APP_TENANT'\] = 'quindle'/);
  expect(read('android/settings.gradle')).toContain(
    'made with APP_TENANT=quindle APP_ENV=android.debug',
  );
});

test('Swift takes our native modules beside the generated files', () => {
  const provider = 'ios/ExpoModulesProvider.swift';
  execFileSync(
    process.execPath,
    [
      require.resolve('expo/bin/autolinking'),
      'generate-modules-provider',
      ...['--target', path.join(folder, provider), '--target-name', 'Norvella'],
      ...['--podfile-properties-file-path', path.join(folder, 'ios/Podfile.properties.json')],
    ],
    { cwd: folder },
  );
  expect(read(provider)).toContain('WebCookies.self');

  const ours = fs
    .readdirSync(path.join(root, 'src/platform/native'))
    .filter((name) => name.endsWith('.swift'))
    .map((name) => read(`src/platform/native/${name}`));
  const files = [read(provider), read('ios/Norvella/AppDelegate.swift'), ...ours];
  const imports = files.flatMap((file) => file.match(/^(internal )?import \w+/gm) ?? []);
  const modules = [...new Set(imports)].map((line) => line.split(' ').at(-1));
  // A module that is imported in two ways stops the build, as does a public class made from an internal one.
  expect(modules).toEqual([...new Set(modules)]);
  expect(ours.join()).not.toMatch(/^\s*(public|open) /m);
});
