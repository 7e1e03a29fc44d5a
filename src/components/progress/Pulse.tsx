import { View, type ViewProps } from 'react-native';

import { Looping } from '@/components/overlays/Looping';
import { prefersReducedMotion } from '@/platform/reducedMotion';

const full = { x: 0, y: 0, scale: 1, opacity: 1 };
const moments = [full, { ...full, opacity: 0.6 }, full];

/** Makes a placeholder fade out and in while its content loads. Hidden from screen readers. */
export function Pulse(view: ViewProps) {
  if (prefersReducedMotion()) return <View aria-hidden {...view} />;
  return <Looping aria-hidden moments={moments} duration={1200} {...view} />;
}
