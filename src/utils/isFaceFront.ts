import { Platform } from 'react-native';

/** The phones' face detectors measure angles on different scales. */
const LIMITS = Platform.select({
  ios: { yaw: [-1, 3], roll: [-2, 2] },
  default: { yaw: [-10, 30], roll: [-20, 20] },
} as const);

const within = (value: number, [least, most]: readonly [number, number]) => value >= least && value <= most;

/** Whether the face looks into the camera. */
export const isFaceFront = (yaw: number, roll: number): boolean =>
  within(yaw, LIMITS.yaw) && within(roll, LIMITS.roll);
