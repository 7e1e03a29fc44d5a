/** `atob` knows bytes only: read letter by letter, every accent would come out as two signs. */
export const base64ToText = (base64: string): string =>
  new TextDecoder().decode(Uint8Array.from(atob(base64), (byte) => byte.charCodeAt(0)));
