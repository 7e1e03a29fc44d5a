import type { CameraHandle } from '@/components/cameras/Camera.types';
import { cropPhoto } from '@/platform/photos';

import type { Picture } from './IdentityProvider';
import { packPicture } from './packPicture';

/** Width of the frame that the preview shows, as a share of the photo's; `HEIGHT` is a share of that width. */
const FRAME = 0.9;
const HEIGHT = 0.66;

/** Photographs one side of a document and keeps what lies in the frame. */
export async function takeDocument(camera: CameraHandle): Promise<Picture> {
  const photo = await camera.capture();
  const width = FRAME * photo.width;
  const height = HEIGHT * width;
  const cropped = await cropPhoto(photo, {
    x: (photo.width - width) / 2,
    y: (photo.height - height) / 2,
    width,
    height,
  });
  return packPicture(cropped);
}
