import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

function tellSize(onLayout: ViewProps['onLayout'], event: LayoutChangeEvent): void {
  try {
    onLayout?.(event);
  } catch {} // nobody needs that size any more
}

/**
 * A row of a `FlashList`. When the list gets shorter, the size of a row that is gone may still be told; version 2.3.3 of
 * the library fails then.
 */
export const ListCell = ({ onLayout, ...rest }: ViewProps) => (
  <View {...rest} onLayout={(event) => tellSize(onLayout, event)} />
);
