import type { Ref } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';

export type ReadingViewProps = ScrollViewProps & { ref?: Ref<ScrollViewInstance> };

/** Scrolls what is there to be read, also for a keyboard. */
export const ReadingView = (view: ReadingViewProps) => <ScrollView {...view} />;
