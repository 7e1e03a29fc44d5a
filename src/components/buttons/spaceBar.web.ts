import type { PressableProps } from 'react-native';

/** In a browser the space bar presses only buttons by itself, not what is ticked, turned on or chosen. */
export const spaceBar = ({ accessibilityRole, disabled, onPress }: PressableProps): PressableProps =>
  !accessibilityRole || accessibilityRole === 'button'
    ? {}
    : {
        onKeyDown(event) {
          const { key, repeat } = event as unknown as KeyboardEvent;
          if (key !== ' ' || disabled) return;
          event.preventDefault();
          if (!repeat) onPress?.(event as never);
        },
      };
