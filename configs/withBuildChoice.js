const fs = require('node:fs');
const path = require('node:path');
const { withDangerousMod, withPodfile, withSettingsGradle } = require('expo/config-plugins');
const { replaceOnce } = require('./replaceOnce');

/**
 * A native build runs the bundler, often without the variables that its project was made with: another
 * brand's settings would go into the app. Xcode gets the choice from the project; Gradle can only check it.
 */
module.exports = (config, { tenant, environment }) => {
  const project = withDangerousMod(config, [
    'ios',
    (file) => {
      fs.appendFileSync(
        path.join(file.modRequest.platformProjectRoot, '.xcode.env'),
        `\nexport APP_TENANT='${tenant}'\nexport APP_ENV='${environment}'\n`,
      );
      return file;
    },
  ]);

  const withPods = withPodfile(project, (file) => {
    const choice = `ENV['APP_TENANT'] = '${tenant}'\nENV['APP_ENV'] = '${environment}'\n`;
    file.modResults.contents = `${choice}${file.modResults.contents}`;
    return file;
  });

  return withSettingsGradle(withPods, (file) => {
    const place = 'extensions.configure(com.facebook.react.ReactSettingsExtension)';
    const check = `
if ((System.getenv('APP_TENANT') ?: 'kelvora') != '${tenant}' || (System.getenv('APP_ENV') ?: 'dev') != '${environment}') {
  throw new GradleException('This project was made with APP_TENANT=${tenant} APP_ENV=${environment}: set both for its builds, too.')
}

`;
    file.modResults.contents = replaceOnce(file.modResults.contents, place, `${check}${place}`);
    return file;
  });
};
