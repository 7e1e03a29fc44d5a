import { AccessibilityInfo } from 'react-native';

const known = { asked: false, reduced: false };

const learn = (reduced: boolean) => {
  known.reduced = reduced;
};

/** Whether the customer has reduced motion in the phone's settings. `false` until the phone has answered. */
export function prefersReducedMotion(): boolean {
  if (!known.asked) {
    known.asked = true;
    AccessibilityInfo.addEventListener('reduceMotionChanged', learn);
    AccessibilityInfo.isReduceMotionEnabled().then(learn, () => learn(false));
  }
  return known.reduced;
}
