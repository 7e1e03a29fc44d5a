import { type ReactNode, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';

import { BorderRadiusCard } from './BorderRadiusCard';
import { ContainerParent } from './ContainerParent';

type Props = {
  /** Ends with the field and what is wrong with it. */
  children: ReactNode;
  loading: boolean;
  button: { label: string; disabled: boolean; onPress: () => void; testID: string };
  testID: string;
};

/**
 * A page that asks for one thing, with the button above the keyboard. On a small phone that leaves no room for the whole
 * page, and then it is the end that is seen.
 */
export function FieldPage({ children, loading, button, testID }: Props) {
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
        <View style={styles.button}>
          <MyButton
            label={button.label}
            disabled={button.disabled}
            onPressButton={button.onPress}
            testID={button.testID}
          />
        </View>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', padding: 16, paddingTop: 40 },
  button: { paddingHorizontal: 16, paddingBottom: 16 },
});
