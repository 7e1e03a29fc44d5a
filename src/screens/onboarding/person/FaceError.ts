import { getText } from '@/i18n/getText';
import type { PictureName } from '@/theme/drawings/DrawingName';

export type FaceError = { description: string; image: PictureName };

/** Returns advice for new photos, by the bank's reason for not recognising the face. */
export const faceErrorOf = (reason: unknown): FaceError => {
  switch (reason) {
    case 'IMAGES_ICAO_FAIL':
      return { description: getText('OB.errors.icao'), image: 'serious_face' };
    case 'IMAGES_BACKGROUND_CROSSCHECK':
      return { description: getText('OB.errors.backgroundCrossCheck'), image: 'dark_face' };
    case 'IMAGE_BRIGHTNESS_FAIL':
      return { description: getText('OB.errors.brightness'), image: 'lightbulb' };
    default:
      return { description: getText('OB.errors.identity2'), image: 'serious_face' };
  }
};
