type KeyPress = { key: string; preventDefault(): void };

/** In a browser a text that can be pressed doesn't answer the keyboard by itself. */
export const pressableText = (onPress: () => void) => ({
  accessibilityRole: 'button' as const,
  onPress,
  onKeyDown(event: KeyPress) {
    if (event.key !== 'Enter' && event.key !== ' ') return;
    event.preventDefault();
    onPress();
  },
});
