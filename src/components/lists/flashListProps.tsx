import type { FlashListProps } from '@shopify/flash-list';
import { type LayoutChangeEvent, View, type ViewProps } from 'react-native';

import { type Cell, useReadingOrder } from './useReadingOrder';

function tellSize(onLayout: ViewProps['onLayout'], event: LayoutChangeEvent): void {
  try {
    onLayout?.(event);
  } catch {} // the row is gone, so its size no longer matters
}

/** When a list gets shorter, a removed row may still report its size, and version 2.3.3 of the library throws. */
function ListCell({ onLayout, ...cell }: ViewProps & Cell) {
  return <View {...cell} {...useReadingOrder(cell)} onLayout={(event) => tellSize(onLayout, event)} />;
}

/** Props for every `FlashList`. */
export const flashListProps = {
  CellRendererComponent: ListCell,
  keyboardShouldPersistTaps: 'handled',
  // By default, the list scrolls to keep its first row in place, so that rows added above it are out of sight.
  maintainVisibleContentPosition: { disabled: true },
} satisfies Partial<FlashListProps<unknown>>;
