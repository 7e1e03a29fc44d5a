import type { Face } from '@/components/cameras/Camera.types';
import { getText } from '@/i18n/getText';
import { platformName } from '@/platform/device';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { isFaceFront } from '@/utils/isFaceFront';
import { randomInt } from '@/utils/lists';

export const ScannerMode = { selfie: 'selfie', lifeTest: 'lifeTest' } as const;
export type ScannerMode = (typeof ScannerMode)[keyof typeof ScannerMode];

/** A gesture that proves that the camera sees a person, and not a photo of one. */
export type LifeTestKind = {
  /** The measured value of the face that changes with the gesture. */
  key: 'smilingProbability' | 'leftEyeOpenProbability' | 'rightEyeOpenProbability';
  probabilityMin: number;
  probabilityMax: number;
  validate: (probability: number) => boolean;
  /** The bank's name for the gesture. */
  obType: 'SMILE' | 'CLOSE_LEFT' | 'CLOSE_RIGHT';
  image: PictureName;
  description: string;
};

const isSmile = (probability: number) => probability >= 0.6;
/** Whether an eye is closed. Below 0.1, the detector can't see the eye at all. */
const isClosed = (probability: number) => probability >= 0.1 && probability <= 0.2;

export const SMILE: LifeTestKind = {
  key: 'smilingProbability',
  probabilityMin: 0.6,
  probabilityMax: 1,
  validate: isSmile,
  obType: 'SMILE',
  image: 'smile',
  description: getText('lifeTest.smileAction'),
};

export const CLOSE_EYE_LEFT: LifeTestKind = {
  key: 'leftEyeOpenProbability',
  probabilityMin: 0,
  probabilityMax: 0.2,
  validate: isClosed,
  obType: 'CLOSE_LEFT',
  image: 'blink_left',
  description: getText('lifeTest.closeEyeAction', { eye: getText('lifeTest.left') }),
};

export const CLOSE_EYE_RIGHT: LifeTestKind = {
  key: 'rightEyeOpenProbability',
  probabilityMin: 0,
  probabilityMax: 0.2,
  validate: isClosed,
  obType: 'CLOSE_RIGHT',
  image: 'blink_right',
  description: getText('lifeTest.closeEyeAction', { eye: getText('lifeTest.right') }),
};

const KINDS = [SMILE, CLOSE_EYE_LEFT, CLOSE_EYE_RIGHT];

/** Whether to ask for other gestures than a smile. On iOS the detector only recognises smiles reliably. */
export const hasOtherGestures = platformName !== 'ios';

/** Returns a random gesture, but never the previous one. */
export function getRandomLifeTest(previous?: LifeTestKind): LifeTestKind {
  const others = KINDS.filter((kind) => kind !== previous);
  return others[randomInt(others.length)] ?? SMILE;
}

/** Whether the face looks into the camera and fills a fifth of the preview, a square with this side. */
export const checkSelfieConditions = (face: Face, side: number): boolean =>
  (face.width * face.height) / side ** 2 > 0.2 && isFaceFront(face.yaw, face.roll);

export const checkLifeTestConditions = (face: Face, kind: LifeTestKind): boolean =>
  kind.validate(face[kind.key]);
