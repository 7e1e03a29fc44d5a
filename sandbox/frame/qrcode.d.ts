declare module 'qrcode' {
  /** `data` holds the squares of the code row by row: 1 is black. */
  export function create(text: string): { modules: { size: number; data: Uint8Array } };
}
