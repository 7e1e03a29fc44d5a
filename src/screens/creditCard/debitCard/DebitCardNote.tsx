import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

type Props = { children: ReactNode };

/**
 * The place below a debit card's actions for what is missing of its data. Keeps its height when they come late, so that
 * no button moves while the customer reaches for it.
 */
export function DebitCardNote({ children }: Props) {
  const [height, setHeight] = useState(0);
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => setHeight((before) => Math.max(before, layout.height))}
      style={{ minHeight: height }}
    >
      {children}
    </View>
  );
}
