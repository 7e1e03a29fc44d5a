const { withAndroidManifest } = require('expo/config-plugins');

/** The kinds of apps that the app opens (src/platform/open.ts). Browsers are in the manifest already. */
const intents = [
  { action: 'MAIN', category: 'APP_EMAIL' },
  { action: 'VIEW', scheme: 'mailto' },
  { action: 'VIEW', scheme: 'tel' },
];

const named = (name) => [{ $: { 'android:name': name } }];

/** Lists these kinds in the manifest. Otherwise, Android 11 and later hide such apps, as if they weren't installed. */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const [queries] = android.modResults.manifest.queries;
    const added = intents.map(({ action, category, scheme }) => ({
      action: named(`android.intent.action.${action}`),
      ...(category && { category: named(`android.intent.category.${category}`) }),
      ...(scheme && { data: [{ $: { 'android:scheme': scheme } }] }),
    }));
    queries.intent.push(...added);
    return android;
  });
