type KeyPress = { key: string; repeat: boolean; preventDefault(): void };

/** How a keyboard and a screen reader press what a finger has to slide. A screen reader's click has no `detail`. */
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
