import { gzipSync, strFromU8, strToU8 } from 'fflate';

import type { Photo } from '@/components/cameras/Camera.types';

import type { Picture } from './IdentityProvider';

/** Packs a photo as the bank expects identity pictures: its Base64 text, compressed by gzip, and again in Base64. */
export function packPicture({ base64, ...photo }: Photo & { base64: string }): Picture {
  const asBytes = true; // one character per byte, as `btoa` needs it
  return { ...photo, packed: btoa(strFromU8(gzipSync(strToU8(base64)), asBytes)) };
}
