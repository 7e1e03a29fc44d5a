declare module 'qrcode' {
  /** A black module is 1; they stand row by row. */
  export function create(text: string): { modules: { size: number; data: Uint8Array } };
}
