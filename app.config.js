const path = require('node:path');
const { chooseBuild, readEnvironment } = require('./configs/environment');
const { getServices } = require('./configs/services');
const { version } = require('./package.json');

const build = readEnvironment();
const services = getServices(build);
const linkDomains = (build.BRANCH_LINK_DOMAINS ?? '').split(',').filter(Boolean);

/**
 * The tenant's sign: alone on white in the icon, see-through and smaller in the splash picture, white and
 * see-through in notifications, of which Android shows the shape alone.
 */
const picture = (name) => `./configs/${build.APP_TENANT}/${name}.png`;

/** Whoever can answer in the update service's place must not be able to run code in the app. */
const getUpdates = () => {
  const url = `${build.UPDATES_URL}/${build.UPDATES_PROJECT_ID}`;
  if (build.ENV_TYPE === 'DEV') {
    return { enabled: false, url };
  }
  if (!url.startsWith('https://')) {
    throw new Error(`UPDATES_URL is "${build.UPDATES_URL}", but must begin with https://.`);
  }
  if (!build.UPDATES_CERTIFICATE) {
    throw new Error(
      'UPDATES_CERTIFICATE must name the file of the certificate that signed updates are checked with.',
    );
  }
  return {
    url,
    codeSigningCertificate: path.relative(__dirname, path.resolve(build.UPDATES_CERTIFICATE)),
    codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    // The start-up sequence asks for updates itself.
    checkAutomatically: 'ON_ERROR_RECOVERY',
  };
};

const name = build.APP_DISPLAY_NAME;
const photosReason = `${name} uses the photos you choose for claims, railcards and reports.`;

/** One family: a text's `fontWeight` and `fontStyle` choose among these. */
const roboto = [
  { weight: 400, file: '400Regular/Roboto_400Regular.ttf' },
  { weight: 400, file: '400Regular_Italic/Roboto_400Regular_Italic.ttf', style: 'italic' },
  { weight: 500, file: '500Medium/Roboto_500Medium.ttf' },
  { weight: 600, file: '600SemiBold/Roboto_600SemiBold.ttf' },
  { weight: 700, file: '700Bold/Roboto_700Bold.ttf' },
].map(({ file, ...face }) => ({ ...face, path: `@expo-google-fonts/roboto/${file}` }));

/** Stands in for the font of printed tickets, which is not free. */
const arimo = [
  { weight: 400, file: '400Regular/Arimo_400Regular.ttf' },
  { weight: 700, file: '700Bold/Arimo_700Bold.ttf' },
].map(({ file, weight }) => ({ weight, path: `@expo-google-fonts/arimo/${file}` }));

module.exports = {
  name: 'Norvella',
  slug: `norvella-${build.APP_TENANT}`,
  scheme: build.APP_DEEPLINK_URL,
  version,
  runtimeVersion: version,
  updates: getUpdates(),
  extra: {
    eas: { projectId: build.UPDATES_PROJECT_ID },
    // There is no such router; the toolkit takes `src/app` for one and says so unless a folder is named.
    router: { root: 'src/app' },
  },
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: picture('icon'),
  android: {
    package: build.BUNDLE_IDENTIFIER,
    versionCode: Number(build.BUILD_NUMBER),
    adaptiveIcon: { foregroundImage: picture('splash'), backgroundColor: '#ffffff' },
    googleServicesFile: build.GOOGLE_SERVICES_FILE || undefined,
    intentFilters: linkDomains.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host },
    })),
    // Libraries and the generated project ask for these, but nothing here uses them. DETECT_SCREEN_CAPTURE
    // has to stay: from Android 14 on, the app ends at its start when `expo-screen-capture` lacks it.
    blockedPermissions: [
      'android.permission.DOWNLOAD_WITHOUT_NOTIFICATION',
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_SETTINGS',
    ],
  },
  ios: {
    bundleIdentifier: build.BUNDLE_IDENTIFIER,
    buildNumber: build.BUILD_NUMBER,
    googleServicesFile: build.GOOGLE_SERVICES_INFO_FILE || undefined,
    associatedDomains:
      linkDomains.length > 0 ? linkDomains.map((domain) => `applinks:${domain}`) : undefined,
  },
  web: { name },
  experiments: { inlineModules: { watchedDirectories: ['src/platform/native'] } },
  plugins: [
    ['./configs/withNativeNames', { displayName: name }],
    ['./configs/withBuildChoice', chooseBuild()],
    // The social network's part for the toolkit would start it with the app, whatever the customer allows.
    ['./configs/withoutModules', ['react-native-fbsdk-next', ...services.missingModules]],
    [
      'expo-build-properties',
      {
        android: { usesCleartextTraffic: build.API_URL.startsWith('http://') },
        // Firebase comes as Swift packages, which only dynamic frameworks can share.
        ios: { useFrameworks: services.has('firebase') ? 'dynamic' : undefined },
      },
    ],
    [
      'expo-font',
      {
        android: {
          fonts: [
            { fontFamily: 'Roboto', fontDefinitions: roboto },
            { fontFamily: 'ATOCRailAlphabet', fontDefinitions: arimo },
          ],
        },
        ios: { fonts: [...roboto, ...arimo].map(({ path }) => path) },
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: photosReason,
        cameraPermission: `${name} uses the camera to photograph tickets, railcard holders and faults.`,
        microphonePermission: false,
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: `${name} uses your location to find stations and trains near you.`,
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        // The App Store wants a sentence for what the library could do, though nobody is ever asked.
        motionUsagePermission: `${name} does not use your movements.`,
      },
    ],
    [
      'expo-media-library',
      {
        photosPermission: photosReason,
        savePhotosPermission: `${name} saves the photos you take with it.`,
        granularPermissions: [],
      },
    ],
    [
      'expo-notifications',
      {
        icon: picture('notification'),
        defaultChannel: 'default-channel',
        // Backup coupons arrive while the app is closed.
        enableBackgroundRemoteNotifications: true,
      },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    [
      'expo-splash-screen',
      { image: picture('splash'), imageWidth: 288, backgroundColor: '#ffffff' },
    ],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: `${name} uses this to show you offers that suit you.` },
    ],
    ...services.plugins,
  ],
};
