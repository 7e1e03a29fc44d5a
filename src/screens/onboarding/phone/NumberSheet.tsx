import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomModalMultiple, TextView } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  visible: boolean;
  onClose: () => void;
  drawing?: ReactNode;
  title: string;
  subtitle: string;
  children: ReactNode;
  testID: string;
};

/** What there is to say about the number that was typed. */
export const NumberSheet = ({ visible, onClose, drawing, title, subtitle, children, testID }: Props) => (
  <BottomModalMultiple visible={visible} onClose={onClose} testID={testID}>
    <View style={styles.content}>
      {drawing}
      <TextView semiBold align="center" color={Colors.mineShaft} text={title} />
      <TextView align="center" size={FontSizes.fontSubTitle} color={Colors.mineShaft} text={subtitle} />
    </View>
    <View style={styles.answers}>{children}</View>
  </BottomModalMultiple>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 8, paddingTop: 8, paddingHorizontal: 16 },
  answers: { paddingTop: 16, paddingHorizontal: 16, paddingBottom: 24 },
});
