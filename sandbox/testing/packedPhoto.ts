import { gzipSync } from 'node:zlib';

/** The first bytes of a JPEG, packed like an identity picture. The bank takes them for a photo. */
export const packedPhoto = gzipSync(Buffer.from([0xff, 0xd8]).toString('base64')).toString('base64');
