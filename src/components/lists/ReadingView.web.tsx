import { useState } from 'react';
import { ScrollView } from 'react-native';

import type { ReadingViewProps } from './ReadingView';

/**
 * A scroll view for content to read, which a keyboard can scroll, too. For that it takes the focus: not every browser
 * lets keyboards scroll otherwise, and none does if the content has a button or a field. If everything fits, it takes
 * no focus.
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
