import type { TextKey } from '@/i18n/getText';
import type { TwoFAType } from '@/services/TwoFA';
import type { PictureName } from '@/theme/drawings/DrawingName';

type Factor = {
  label: TextKey;
  picture: PictureName;
  /** The text that says that the check is now on. */
  confirmed: 'qr.confirmQR.twoFAConfirmModal.title' | 'qr.confirmQR.twoFAConfirmModal.title2';
};

/** The texts and the picture for each way in which a phone can verify its owner. */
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
