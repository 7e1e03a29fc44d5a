export type SliderTrackProps = {
  /** What is chosen with it. */
  accessibilityLabel: string;
  min: number;
  max: number;
  /** Where it stands. One beyond the ends stands at the end. */
  value: number;
  /** The value as people read it; a screen reader says it instead of the number. */
  valueText?: string | undefined;
  /** 100 for whole hundreds, 0.01 for cents. Without it every value can be chosen. */
  step?: number | undefined;
  onSlide: (value: number) => void;
  /** Hears where it was let go. */
  onRelease?: ((value: number) => void) | undefined;
};
