type KeyPress = { key: string; preventDefault(): void };

/** What a text needs to be pressed: a browser shows it by itself (see pressing.css), but not to the keyboard. */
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
