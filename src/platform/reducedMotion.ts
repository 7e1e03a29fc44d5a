import { AccessibilityInfo } from 'react-native';

const known = { asked: false, reduced: false };

const learn = (reduced: boolean) => {
  known.reduced = reduced;
};

/** Whether the person asked the phone for less movement. The phone answers late: until then, no. */
export function prefersReducedMotion(): boolean {
  if (!known.asked) {
    known.asked = true;
    AccessibilityInfo.addEventListener('reduceMotionChanged', learn);
    AccessibilityInfo.isReduceMotionEnabled().then(learn, () => learn(false));
  }
  return known.reduced;
}
