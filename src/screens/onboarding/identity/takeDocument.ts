import type { CameraHandle, Photo } from '@/components/cameras/Camera.types';
import { cropPhoto } from '@/platform/photos';

/** Of the photo's width: what the bright frame shows. */
const FRAME = 0.9;
const HEIGHT = 0.66;

export type DocumentPicture = { picture: Photo & { base64: string }; uri: string };

/** Photographs one side of a document and keeps what lies in the frame. */
export async function takeDocument(camera: CameraHandle): Promise<DocumentPicture> {
  const photo = await camera.capture();
  const width = FRAME * photo.width;
  const height = HEIGHT * width;
  const { base64, uri } = await cropPhoto(photo, {
    x: (photo.width - width) / 2,
    y: (photo.height - height) / 2,
    width,
    height,
  });
  return { picture: { ...photo, base64 }, uri };
}
