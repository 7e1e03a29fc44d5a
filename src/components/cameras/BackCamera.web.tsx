import { BrowserCamera } from './BrowserCamera.web';
import type { CameraProps } from './Camera.types';

const PHOTO = { width: 1600, quality: 0.92 };

/** The rear camera, which takes photos of anything. */
export const BackCamera = (camera: CameraProps) => (
  <BrowserCamera {...camera} facing="environment" filmWidth={1920} photo={PHOTO} />
);
