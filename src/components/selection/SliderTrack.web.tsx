import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { nearestValue, strideOf } from './nearestValue';
import { SLIDER_MARGIN, type SliderTrackProps } from './SliderTrack.types';
import { stepSideways } from './stepSideways';

const style = {
  width: `calc(100% - ${2 * SLIDER_MARGIN}px)`,
  height: 44,
  margin: `0 ${SLIDER_MARGIN}px`,
  accentColor: Colors.dodgerBlue,
};

/** The browser's own slider, whose values are rounded as on a phone. */
export function SliderTrack({
  accessibilityLabel,
  min,
  max,
  value,
  valueText,
  step,
  onSlide,
  onRelease = noop,
}: SliderTrackProps) {
  const slideTo = (wanted: number) => onSlide(nearestValue(wanted, { min, max, step }));
  return (
    <input
      type="range"
      aria-label={accessibilityLabel}
      aria-valuetext={valueText}
      min={min}
      max={max}
      step="any"
      value={value}
      onChange={({ target }) => slideTo(Number(target.value))}
      {...stepSideways((direction) => slideTo(value + direction * strideOf({ min, max, step })))}
      onPointerUp={() => onRelease(value)}
      onKeyUp={({ key }) => key !== 'Tab' && onRelease(value)}
      style={style}
    />
  );
}
