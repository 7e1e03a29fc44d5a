import type { PressableProps } from 'react-native';

/**
 * Handles the key that a browser doesn't. Enter and Space both press a button there, but Space doesn't press check
 * boxes, switches and options, and Enter doesn't press our links, which have no `href`.
 */
export function pressByKey({ disabled, onPress, ...rest }: PressableProps): PressableProps {
  const role = rest.role ?? rest.accessibilityRole;
  if (!role || role === 'button') return {};
  const missing = role === 'link' ? 'Enter' : ' ';
  return {
    onKeyDown(event) {
      const { key, repeat } = event as unknown as KeyboardEvent;
      if (key !== missing || disabled) return;
      event.preventDefault();
      if (!repeat) onPress?.(event as never);
    },
  };
}
