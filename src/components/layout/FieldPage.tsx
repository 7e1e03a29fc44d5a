import { type ReactNode, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { onceLaidOut } from '@/utils/onceLaidOut';

import { BorderRadiusCard } from './BorderRadiusCard';
import { ContainerParent } from './ContainerParent';

type Props = {
  /** The content. The field and its error come last. */
  children: ReactNode;
  loading?: boolean;
  /** The way to the next step, usually a button. */
  foot: ReactNode;
  testID: string;
};

/**
 * A page that asks for one thing, with its button above the keyboard. Where that leaves too little room, as on a small
 * phone, the page scrolls to its end.
 */
export function FieldPage({ children, loading = false, foot, testID }: Props) {
  const page = useRef<ScrollViewInstance>(null);
  const showEnd = () => onceLaidOut(() => page.current?.scrollToEnd({ animated: false }));
  return (
    <ContainerParent loading={loading} testID={testID}>
      <BorderRadiusCard>
        <ScrollView
          ref={page}
          onLayout={showEnd}
          onContentSizeChange={showEnd}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          {children}
        </ScrollView>
        <View style={styles.foot}>{foot}</View>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', padding: 16, paddingTop: 40 },
  foot: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
});
