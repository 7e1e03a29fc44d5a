const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Keeps the Spanish layout on phones set to a language that is written from right to left. */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    application['android:supportsRtl'] = 'false';
    return android;
  });
