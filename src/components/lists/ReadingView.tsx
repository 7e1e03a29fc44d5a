import type { Ref } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';

export type ReadingViewProps = ScrollViewProps & { ref?: Ref<ScrollViewInstance> };

/** A scroll view for content to read, which a keyboard can scroll, too. */
export const ReadingView = (view: ReadingViewProps) => <ScrollView {...view} />;
