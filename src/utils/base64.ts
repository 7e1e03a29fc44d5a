/** Decodes Base64 as UTF-8. `atob` alone would turn each accented letter into two characters. */
export const base64ToText = (base64: string): string =>
  new TextDecoder().decode(Uint8Array.from(atob(base64), (byte) => byte.charCodeAt(0)));
