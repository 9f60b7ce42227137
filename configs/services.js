/**
 * The outside services whose own modules a phone build holds: those that it has all keys for. A local
 * version plays the others, and in a development build every one.
 */
const services = {
  firebase: {
    keys: ['GOOGLE_SERVICES_FILE', 'GOOGLE_SERVICES_INFO_FILE'],
    modules: ['analytics', 'app', 'firestore', 'messaging', 'perf', 'remote-config'].map(
      (name) => `@react-native-firebase/${name}`,
    ),
    plugin: () => ['@react-native-firebase/app'],
  },
  links: {
    keys: ['BRANCH_KEY'],
    modules: ['react-native-branch', '@config-plugins/react-native-branch'],
    plugin: (build) => ['@config-plugins/react-native-branch', { apiKey: build.BRANCH_KEY }],
  },
  appEvents: {
    keys: ['FACEBOOK_APP_ID', 'FACEBOOK_CLIENT_TOKEN'],
    modules: ['react-native-fbsdk-next'],
    // Nothing starts, collects or sends before the customer has agreed.
    plugin: (build) => [
      'react-native-fbsdk-next',
      {
        appID: build.FACEBOOK_APP_ID,
        clientToken: build.FACEBOOK_CLIENT_TOKEN,
        displayName: build.APP_DISPLAY_NAME,
        scheme: `fb${build.FACEBOOK_APP_ID}`,
        isAutoInitEnabled: false,
        autoLogAppEventsEnabled: false,
        advertiserIDCollectionEnabled: false,
      },
    ],
  },
  crashReporting: { keys: ['SENTRY_DSN'], modules: ['@sentry/react-native'] },
  /** Uploads what makes the crash reports of a build readable. */
  sourceMaps: {
    keys: ['SENTRY_DSN', 'SENTRY_ORG', 'SENTRY_PROJECT'],
    modules: [],
    plugin: (build) => [
      '@sentry/react-native/expo',
      { organization: build.SENTRY_ORG, project: build.SENTRY_PROJECT },
    ],
  },
  productAnalytics: { keys: ['MIXPANEL_TOKEN'], modules: ['mixpanel-react-native'] },
  consent: { keys: ['USER_CENTRICS_SETTINGS_ID'], modules: ['@usercentrics/react-native-sdk'] },
};

const serviceModules = Object.values(services).flatMap(({ modules }) => modules);

/** @param {Record<string, string>} build */
const getServices = (build) => {
  const hasKeys = ({ keys }) => build.ENV_TYPE !== 'DEV' && keys.every((key) => build[key]);
  const all = Object.values(services);
  return {
    /** @param {keyof typeof services} name */
    has: (name) => hasKeys(services[name]),
    plugins: all.flatMap((one) => (one.plugin && hasKeys(one) ? [one.plugin(build)] : [])),
    missingModules: all.flatMap((one) => (hasKeys(one) ? [] : one.modules)),
  };
};

module.exports = { getServices, serviceModules };
