type KeyPress = { key: string; preventDefault(): void };

/** Returns the props that make a text pressable by mouse and keyboard. Its style while pressed is in pressing.css. */
export function usePressableText(onPress: (() => void) | undefined) {
  if (!onPress) return undefined;
  return {
    accessibilityRole: 'button' as const,
    onPress,
    onKeyDown(event: KeyPress) {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      onPress();
    },
    style: undefined,
  };
}
