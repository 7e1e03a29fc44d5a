type KeyPress = { key: string; repeat: boolean; preventDefault(): void };

/**
 * Lets a keyboard or a screen reader activate a control that fingers have to slide. A screen reader's click has
 * `detail` 0.
 */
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
