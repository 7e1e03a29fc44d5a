import { Colors } from '@/theme/Colors';

import type { SliderTrackProps } from './SliderTrack';

/** The browser's own slider answers keys and screen readers by itself. */
export function SliderTrack({ label, min, max, value, onSlide }: SliderTrackProps) {
  return (
    <input
      type="range"
      aria-label={label}
      min={min}
      max={max}
      value={value}
      onChange={({ target }) => onSlide(Number(target.value))}
      style={{ width: '100%', height: 44, margin: 0, accentColor: Colors.dodgerBlue }}
    />
  );
}
