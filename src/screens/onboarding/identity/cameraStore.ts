import type { Photo } from '@/components/cameras/Camera.types';

type DocumentScan = {
  /** The confirmed photo, its `base64` as the bank takes it. */
  picture?: Photo & { base64: string };
  /** The text of the last barcode in sight, whichever side it was on. */
  barcode?: string;
  /** The part of the photo that was kept. */
  uri?: string;
};

/** How the document's scanner hands its result to the list of photos. It lives as long as the app runs. */
export const cameraStore = {
  documentScanner: {} as DocumentScan,
  cleanCameraStore(): void {
    cameraStore.documentScanner = {};
  },
};
