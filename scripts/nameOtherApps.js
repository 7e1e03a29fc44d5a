const { withAndroidManifest } = require('expo/config-plugins');

/** What the app asks other apps for (src/platform/open.ts). The manifest names browsers by itself. */
const intents = [
  { action: 'MAIN', category: 'APP_EMAIL' },
  { action: 'VIEW', scheme: 'mailto' },
  { action: 'VIEW', scheme: 'tel' },
];

const named = (name) => [{ $: { 'android:name': name } }];

/** Since Android 11 other apps look as if they weren't installed, unless the manifest says what is wanted of them. */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    const intent = intents.map(({ action, category, scheme }) => ({
      action: named(`android.intent.action.${action}`),
      ...(category && { category: named(`android.intent.category.${category}`) }),
      ...(scheme && { data: [{ $: { 'android:scheme': scheme } }] }),
    }));
    manifest.queries = [...(manifest.queries ?? []), { intent }];
    return android;
  });
