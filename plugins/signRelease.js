const { withAppBuildGradle } = require('expo/config-plugins');

const signing = `
if (findProperty('LUMONET_KEYSTORE')) {
    android {
        signingConfigs {
            release {
                storeFile file(findProperty('LUMONET_KEYSTORE'))
                storePassword findProperty('LUMONET_KEYSTORE_PASSWORD')
                keyAlias findProperty('LUMONET_KEY_ALIAS')
                keyPassword findProperty('LUMONET_KEY_PASSWORD')
            }
        }
        buildTypes.release.signingConfig signingConfigs.release
    }
} else {
    gradle.taskGraph.whenReady { tasks ->
        if (tasks.allTasks.any { it.name == 'packageRelease' || it.name == 'signReleaseBundle' })
            logger.warn("This release is signed with a key that everybody has. docs/release.md says how to name your own.")
    }
}
`;

/** Signs releases with the key in Gradle's properties. Without them, the template signs with a key that is public. */
module.exports = (config) =>
  withAppBuildGradle(config, (gradle) => {
    gradle.modResults.contents += signing;
    return gradle;
  });
