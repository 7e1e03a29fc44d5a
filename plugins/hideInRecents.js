const { withMainActivity } = require('expo/config-plugins');

const start = 'override fun onCreate(savedInstanceState: Bundle?) {';
const hide = `// Phones may lack the hidden method below. Their list shows no picture only if screenshots are forbidden.
  override fun onPause() {
    if (Build.VERSION.SDK_INT < 33) window.addFlags(android.view.WindowManager.LayoutParams.FLAG_SECURE)
    super.onPause()
  }

  override fun onResume() {
    super.onResume()
    if (Build.VERSION.SDK_INT < 33) window.clearFlags(android.view.WindowManager.LayoutParams.FLAG_SECURE)
  }

  ${start}
    if (Build.VERSION.SDK_INT >= 33) setRecentsScreenshotEnabled(false)
    else runCatching { // the same before Android 13, where gestures take the picture before the app is paused
      android.app.Activity::class.java.getMethod("setDisablePreviewScreenshots", Boolean::class.java).invoke(this, true)
    }`;

/** Keeps pictures of the app out of Android's list of recent apps, where they would show balances and card numbers. */
module.exports = (config) =>
  withMainActivity(config, (activity) => {
    const { contents } = activity.modResults;
    for (const needed of [start, 'import android.os.Build\n'])
      if (!contents.includes(needed)) throw new Error(`MainActivity has no "${needed.trim()}" any more`);
    activity.modResults.contents = contents.replace(start, hide);
    return activity;
  });
