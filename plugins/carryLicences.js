const { withAppBuildGradle } = require('expo/config-plugins');

const licences = `
android.sourceSets.main.assets.srcDirs += file('../../public/licenses')
`;

/** Puts the licences that browsers get with the app into Android's app package, too: they must go with each copy. */
module.exports = (config) =>
  withAppBuildGradle(config, (gradle) => {
    gradle.modResults.contents += licences;
    return gradle;
  });
