import type { TextKey } from '@/i18n/getText';
import type { TwoFAType } from '@/services/TwoFA';
import type { PictureName } from '@/theme/drawings/DrawingName';

type Factor = {
  label: TextKey;
  picture: PictureName;
  /** Says that it is on now. */
  confirmed: 'qr.confirmQR.twoFAConfirmModal.title' | 'qr.confirmQR.twoFAConfirmModal.title2';
};

/** How the app speaks of each way in which a phone confirms that its owner holds it. */
export const deviceFactors: Record<TwoFAType, Factor> = {
  FACE_ID: {
    label: 'twoFA.faceID',
    picture: 'face_id',
    confirmed: 'qr.confirmQR.twoFAConfirmModal.title',
  },
  FINGER_PRINT: {
    label: 'twoFA.fingerPrint',
    picture: 'finger_print',
    confirmed: 'qr.confirmQR.twoFAConfirmModal.title',
  },
  PIN_PATTERN_PASSWORD: {
    label: 'twoFA.pinPatternPassword',
    picture: 'pin_pattern_password',
    confirmed: 'qr.confirmQR.twoFAConfirmModal.title2',
  },
  SECURE_PHONE: {
    label: 'twoFA.securePhone',
    picture: 'tecno',
    confirmed: 'qr.confirmQR.twoFAConfirmModal.title2',
  },
};
