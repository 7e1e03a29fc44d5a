declare module 'node-forge/lib/ed25519' {
  type Keys = { publicKey: Uint8Array; privateKey: Uint8Array };
  const ed25519: {
    generateKeyPair(options: { seed: Uint8Array }): Keys;
    sign(options: { message: Uint8Array; privateKey: Uint8Array }): Uint8Array;
  };
  export default ed25519;
}
