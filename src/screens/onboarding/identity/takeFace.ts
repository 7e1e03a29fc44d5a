import type { CameraHandle } from '@/components/cameras/Camera.types';
import { cropPhoto } from '@/platform/photos';

import type { Picture } from './IdentityProvider';
import { packPicture } from './packPicture';

const WIDTH = 600;
const HEIGHT = 720;

/** Photographs the face, and crops the photo to its middle. */
export async function takeFace(camera: CameraHandle): Promise<Picture> {
  const photo = await camera.capture();
  const cropped = await cropPhoto(photo, {
    x: (photo.width - WIDTH) / 2,
    y: (photo.height - HEIGHT) / 2,
    width: WIDTH,
    height: HEIGHT,
  });
  return packPicture(cropped);
}
