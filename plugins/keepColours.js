const { AndroidConfig, withAndroidStyles } = require('expo/config-plugins');

/** Keeps the dark mode of some phones from recolouring the app, and photos of documents with it. */
module.exports = (config) =>
  withAndroidStyles(config, (android) => {
    const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;
    android.modResults = assignStylesValue(android.modResults, {
      add: true,
      parent: getAppThemeGroup(),
      name: 'android:forceDarkAllowed',
      value: 'false',
    });
    return android;
  });
