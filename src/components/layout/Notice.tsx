import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  drawing?: ReactNode;
  title: string | undefined;
  text?: string | undefined;
  /** What to do next: buttons, as a rule. */
  children?: ReactNode;
  testID?: string;
};

/** What a sheet or a card has to say, and what helps. */
export const Notice = ({ drawing, title, text, children, testID }: Props) => (
  <View style={styles.notice}>
    {drawing ? <View style={styles.drawing}>{drawing}</View> : null}
    <TextView semiBold align="center" accessibilityRole="header" color={Colors.mineShaft} text={title} />
    <TextView
      align="center"
      size={FontSizes.fontSubTitle}
      color={Colors.mineShaft}
      text={text}
      testID={testID && `${testID}.subtitleText`}
    />
    {children ? <View style={styles.next}>{children}</View> : null}
  </View>
);

const styles = StyleSheet.create({
  notice: { alignSelf: 'stretch', gap: 8, padding: 16, paddingBottom: 24 },
  drawing: { alignItems: 'center' },
  next: { marginTop: 8 },
});
