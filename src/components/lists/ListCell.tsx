import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

function tellSize(onLayout: ViewProps['onLayout'], event: LayoutChangeEvent): void {
  try {
    onLayout?.(event);
  } catch {} // the row is gone, so its size no longer matters
}

/**
 * A row of a `FlashList`. When the list gets shorter, a removed row may still report its size, and version 2.3.3 of the
 * library throws.
 */
export const ListCell = ({ onLayout, ...rest }: ViewProps) => (
  <View {...rest} onLayout={(event) => tellSize(onLayout, event)} />
);
