import type { CameraProps } from './Camera.types';
import { PhotoCamera } from './PhotoCamera';

const PHOTO = { width: 1600, hasSound: true };

/** Photographs whatever the customer points at. */
export const BackCamera = (camera: CameraProps) => <PhotoCamera {...camera} facing="back" photo={PHOTO} />;
