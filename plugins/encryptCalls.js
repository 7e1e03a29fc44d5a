const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/**
 * Forbids calls without TLS, which Android allows by default up to 8.1. Debug builds have a manifest of their own that
 * allows them, for the practice bank.
 */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { $: application } = AndroidConfig.Manifest.getMainApplicationOrThrow(android.modResults);
    application['android:usesCleartextTraffic'] = 'false';
    return android;
  });
