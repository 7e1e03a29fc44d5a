import type { PressableProps } from 'react-native';

/**
 * A browser lets both keys press a button, but only Enter what is ticked, turned on or chosen, and neither a link of
 * ours, which has no address.
 */
export function pressByKey({ accessibilityRole, disabled, onPress }: PressableProps): PressableProps {
  if (!accessibilityRole || accessibilityRole === 'button') return {};
  const missing = accessibilityRole === 'link' ? 'Enter' : ' ';
  return {
    onKeyDown(event) {
      const { key, repeat } = event as unknown as KeyboardEvent;
      if (key !== missing || disabled) return;
      event.preventDefault();
      if (!repeat) onPress?.(event as never);
    },
  };
}
