const { withPodfile, withSettingsGradle } = require('expo/config-plugins');
const { replaceOnce } = require('./replaceOnce');

/** The toolkit links every installed module with parts of its own kind; this leaves the named ones out. */
module.exports = (config, names) => {
  const list = `[${names.map((name) => `'${name}'`).join(', ')}]`;
  const steps = [
    [withPodfile, 'use_expo_modules!', `use_expo_modules!(exclude: ${list})`],
    [
      withSettingsGradle,
      'expoAutolinking.useExpoModules()',
      `expoAutolinking.exclude = ${list}\nexpoAutolinking.useExpoModules()`,
    ],
  ];
  return steps.reduce(
    (result, [withFile, from, to]) =>
      withFile(result, (file) => {
        file.modResults.contents = replaceOnce(file.modResults.contents, from, to);
        return file;
      }),
    config,
  );
};
