import type { CameraProps } from './Camera.types';
import { PhotoCamera } from './PhotoCamera';

const PHOTO = { width: 1600, hasSound: true };

/** The rear camera, which takes photos of anything. */
export const BackCamera = (camera: CameraProps) => <PhotoCamera {...camera} facing="back" photo={PHOTO} />;
