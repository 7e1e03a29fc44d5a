type KeyPress = { key: string; repeat: boolean; preventDefault(): void };

/** Lets keyboards and screen readers activate a control that fingers slide. Screen readers click with `detail` 0. */
export const pressWithoutSliding = (onPress: () => void) => ({
  onKeyDown(event: KeyPress) {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    if (!event.repeat) onPress();
  },
  onClick(event: { detail: number }) {
    if (event.detail === 0) onPress();
  },
});
