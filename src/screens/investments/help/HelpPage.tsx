import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, MyButton } from '@/components';

type Props = { children: ReactNode; button: string; onPress: () => void; testID: string };

/** The frame of a help page, with a button that leads back to trading. */
export const HelpPage = ({ children, button, onPress, testID }: Props) => (
  <ContainerParent testID={testID}>
    <BorderRadiusCard>
      <ScrollView style={styles.fill} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
      <View style={styles.foot}>
        <MyButton label={button} onPressButton={onPress} testID={`${testID}.button`} />
      </View>
    </BorderRadiusCard>
  </ContainerParent>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: 16, padding: 16 },
  foot: { paddingHorizontal: 16, paddingBottom: 16 },
});
