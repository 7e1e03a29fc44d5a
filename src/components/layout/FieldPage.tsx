import { type ReactNode, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { BorderRadiusCard } from './BorderRadiusCard';
import { ContainerParent } from './ContainerParent';

type Props = {
  /** Ends with the field and what is wrong with it. */
  children: ReactNode;
  loading?: boolean;
  /** What leads on: a button, as a rule. */
  foot: ReactNode;
  testID: string;
};

/**
 * A page that asks for one thing, with what leads on above the keyboard. On a small phone that leaves no room for
 * the whole page, and then it is the end that is seen.
 */
export function FieldPage({ children, loading = false, foot, testID }: Props) {
  const page = useRef<ScrollViewInstance>(null);
  const showEnd = () => page.current?.scrollToEnd({ animated: false });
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
