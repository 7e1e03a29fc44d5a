/** Free space at both ends of a slider: at the edges of the screen, a finger would go back instead. */
export const SLIDER_MARGIN = 24;

export type SliderTrackProps = {
  /** What is chosen with the slider, for screen readers. */
  accessibilityLabel: string;
  min: number;
  max: number;
  /** The current value. One outside the range shows at the nearest end. */
  value: number;
  /** The value as a text, which screen readers say instead of the number. */
  valueText?: string | undefined;
  /** 100 for whole hundreds, 0.01 for cents. Without it every value can be chosen. */
  step?: number | undefined;
  onSlide: (value: number) => void;
  /** Called with the value when the slider is released. */
  onRelease?: ((value: number) => void) | undefined;
};
