const fs = require('node:fs');
const path = require('node:path');
const { readEnvironment } = require('./configs/environment');
const { version } = require('./package.json');

const build = readEnvironment();

/** A picture of the tenant, once there is one. */
const picture = (name) => {
  const file = `./configs/${build.APP_TENANT}/${name}`;
  return fs.existsSync(path.join(__dirname, file)) ? file : undefined;
};

const name = build.APP_DISPLAY_NAME;
const locationReason = `${name} uses your location to find stations and trains near you.`;

module.exports = {
  name: 'Norvella',
  slug: `norvella-${build.APP_TENANT}`,
  scheme: build.APP_DEEPLINK_URL,
  version,
  runtimeVersion: version,
  updates: { url: `${build.UPDATES_URL}/${build.UPDATES_PROJECT_ID}` },
  extra: { eas: { projectId: build.UPDATES_PROJECT_ID } },
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: picture('icon.png'),
  android: { package: build.BUNDLE_IDENTIFIER },
  ios: { bundleIdentifier: build.BUNDLE_IDENTIFIER },
  web: { name },
  plugins: [
    ['./configs/withNativeNames', { displayName: name }],
    [
      'expo-build-properties',
      { android: { usesCleartextTraffic: build.API_URL.startsWith('http://') } },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: `${name} uses the photos you choose for claims, railcards and reports.`,
        cameraPermission: `${name} uses the camera to photograph tickets, railcard holders and faults.`,
        microphonePermission: false,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: locationReason,
        locationAlwaysAndWhenInUsePermission: locationReason,
      },
    ],
    'expo-notifications',
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-splash-screen', { image: picture('splash.png'), backgroundColor: '#ffffff' }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: `${name} uses this to show you offers that suit you.` },
    ],
  ],
};
