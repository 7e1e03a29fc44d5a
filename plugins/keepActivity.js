const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** The settings of the phone to which the running app adapts by itself. */
const followed = [
  ...['fontScale', 'fontWeightAdjustment', 'density', 'colorMode'],
  ...['locale', 'layoutDirection', 'grammaticalGender'],
  ...['navigation', 'touchscreen'], // a mouse or a keyboard is connected or removed
];

/**
 * Keeps the activity when these settings change: a new one would end the session and lose a payment in progress. Also
 * keeps other apps out of its task: up to Android 10, they could cover it with a false login.
 */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
    activity['android:configChanges'] = [activity['android:configChanges'], ...followed].join('|');
    activity['android:taskAffinity'] = ''; // the default is the app's package, which others may name, too
    return android;
  });
