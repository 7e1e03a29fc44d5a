/**
 * Where the bank answers. In a browser that is the app's own address; a phone's build names it in a setting, and the
 * phone emulator finds the machine it runs on at 10.0.2.2.
 */
export const bankAddress =
  process.env.EXPO_PUBLIC_BANK_URL ?? globalThis.location?.origin ?? 'http://10.0.2.2:8081';
