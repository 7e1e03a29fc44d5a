import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BottomModalMultiple } from '@/components/modals/BottomModalMultiple';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  visible: boolean;
  onClose: () => void;
  drawing?: ReactNode;
  title: string;
  subtitle: string;
  testID: string;
  /** What to do next. */
  children: ReactNode;
};

/** Says why the customer isn't in, and what helps. */
export const LoginSheet = ({ visible, onClose, drawing, title, subtitle, testID, children }: Props) => (
  <BottomModalMultiple visible={visible} onClose={onClose} testID={testID}>
    <View style={styles.content}>
      {drawing ? <View style={styles.drawing}>{drawing}</View> : null}
      <TextView semiBold align="center" color={Colors.mineShaft} text={title} />
      <TextView
        align="center"
        size={FontSizes.fontSubTitle}
        color={Colors.mineShaft}
        text={subtitle}
        testID={`${testID}.subtitleText`}
      />
      <View style={styles.next}>{children}</View>
    </View>
  </BottomModalMultiple>
);

const styles = StyleSheet.create({
  content: { gap: 4, paddingTop: 8, paddingHorizontal: 16, paddingBottom: 24 },
  drawing: { alignItems: 'center', marginBottom: 8 },
  next: { marginTop: 16 },
});
