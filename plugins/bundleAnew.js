const { withAppBuildGradle } = require('expo/config-plugins');

const bundling = `
tasks.withType(com.facebook.react.tasks.BundleHermesCTask).configureEach { outputs.upToDateWhen { false } }
`;

/**
 * Bundles the JavaScript anew for each release. Gradle notices only changes in our own code, and would otherwise keep a
 * bundle with old libraries, or with the address and the credentials of another bank.
 */
module.exports = (config) =>
  withAppBuildGradle(config, (gradle) => {
    gradle.modResults.contents += bundling;
    return gradle;
  });
