const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** The settings of the phone to which the running app adapts by itself. */
const followed = [
  ...['fontScale', 'fontWeightAdjustment', 'density', 'colorMode'],
  ...['locale', 'layoutDirection', 'grammaticalGender'],
  ...['navigation', 'touchscreen'], // a mouse or a keyboard is connected or removed
];

/** Keeps the activity when these settings change. A new one would end the session and lose a payment in progress. */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
    activity['android:configChanges'] = [activity['android:configChanges'], ...followed].join('|');
    return android;
  });
