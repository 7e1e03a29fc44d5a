import { useState } from 'react';
import { ScrollView } from 'react-native';

import type { ReadingViewProps } from './ReadingView';

/**
 * Not every browser lets the keyboard into what scrolls, and none does once something in it can be pressed: a single
 * field among the details, and whatever lies above and below it couldn't be read. Where all has room there is nothing
 * to stop at.
 */
export function ReadingView(view: ReadingViewProps) {
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  return (
    <ScrollView
      {...view}
      {...(length > room + 1 && { tabIndex: 0 })}
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      onContentSizeChange={(_, height) => setLength(height)}
    />
  );
}
