/**
 * The bank's base URL. In a browser it is the app's own; the build for phones sets it. By default, an emulator reaches
 * the computer that it runs on, at 10.0.2.2.
 */
export const bankAddress =
  process.env.EXPO_PUBLIC_BANK_URL ?? globalThis.location?.origin ?? 'http://10.0.2.2:8081';
