const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins');

/** Settings of the phone that the app follows while it runs. */
const followed = [
  ...['fontScale', 'fontWeightAdjustment', 'density', 'colorMode'],
  ...['locale', 'layoutDirection', 'grammaticalGender'],
  ...['navigation', 'touchscreen'], // a mouse or a keyboard comes or goes
];

/** For other changes Android builds the activity anew. That ends the session, and loses a payment that was begun. */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(android.modResults);
    activity['android:configChanges'] = [activity['android:configChanges'], ...followed].join('|');
    return android;
  });
