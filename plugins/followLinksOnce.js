const { withGradleProperties, withMainActivity } = require('expo/config-plugins');

const start = 'override fun onCreate(savedInstanceState: Bundle?) {';
const handleIntents = `override fun onNewIntent(intent: Intent) {
    setIntent(intent) // where the app looks for its link if it is still starting
    super.onNewIntent(intent)
  }

  ${start}
    // The link or message in this intent has been followed already.
    val isOld = savedInstanceState != null || intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isOld) intent = Intent()`;

/** Loads the app at once. Otherwise, a message pressed after Android has ended the app gets lost while releases start. */
const withoutDelay = (config) =>
  withGradleProperties(config, (gradle) => {
    gradle.modResults.push({ type: 'property', key: 'EX_UPDATES_ANDROID_DELAY_LOAD_APP', value: 'false' });
    return gradle;
  });

/** Lets the app follow each link only once: Android delivers a link again when it restores the activity later. */
module.exports = (config) =>
  withMainActivity(withoutDelay(config), (activity) => {
    const { contents } = activity.modResults;
    if (!contents.includes(start)) throw new Error(`MainActivity has no "${start}" any more`);
    activity.modResults.contents = contents
      .replace('import android.os.Bundle', 'import android.content.Intent\nimport android.os.Bundle')
      .replace(start, handleIntents);
    return activity;
  });
