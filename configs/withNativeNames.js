const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withInfoPlist,
  withMainActivity,
  withStringsXml,
} = require('expo/config-plugins');
const { replaceOnce } = require('./replaceOnce');

/** Schemes that the app asks the phone about before it opens an address. */
const openedSchemes = ['http', 'mailto', 'sms', 'tel', 'whatsapp'];

/**
 * The generated native projects start the root view by the app's name, show the tenant's name on the
 * home screen, may ask whether an address can be opened and wake for push messages alone.
 */
module.exports = (config, { displayName }) => {
  const rootView = config.name;

  const steps = [
    [
      withMainActivity,
      (source) => ({
        ...source,
        contents: replaceOnce(
          source.contents,
          'getMainComponentName(): String = "main"',
          `getMainComponentName(): String = "${rootView}"`,
        ),
      }),
    ],
    [
      withAppDelegate,
      (source) => ({
        ...source,
        contents: replaceOnce(
          source.contents,
          'withModuleName: "main"',
          `withModuleName: "${rootView}"`,
        ),
      }),
    ],
    [
      withStringsXml,
      (strings) =>
        AndroidConfig.Strings.setStringItem(
          [{ $: { name: 'app_name', translatable: 'false' }, _: displayName }],
          strings,
        ),
    ],
    [
      withInfoPlist,
      (info) => ({
        ...info,
        CFBundleDisplayName: displayName,
        LSApplicationQueriesSchemes: openedSchemes,
        // The task library asks to be woken at intervals, too, but its only task waits for push messages.
        UIBackgroundModes: info.UIBackgroundModes.filter((mode) => mode !== 'fetch'),
      }),
    ],
    [
      withAndroidManifest,
      ({ manifest }) => ({
        manifest: {
          ...manifest,
          queries: [
            ...manifest.queries,
            {
              intent: openedSchemes.map((scheme) => ({
                action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
                data: [{ $: { 'android:scheme': scheme } }],
              })),
            },
          ],
        },
      }),
    ],
  ];

  return steps.reduce(
    (result, [withFile, change]) =>
      withFile(result, (file) => ({ ...file, modResults: change(file.modResults) })),
    config,
  );
};
