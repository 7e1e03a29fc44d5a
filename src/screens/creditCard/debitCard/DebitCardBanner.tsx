import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { SecondLine, Title, Zivu } from '@/components';
import type { EnumCardTypes } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import type { DrawingName } from '@/theme/drawings/DrawingName';
import { frame } from '@/theme/frame';

type Use = { didi: DrawingName; text: 2 | 3 | 4 | 5 };

const uses: Record<EnumCardTypes, readonly Use[]> = {
  PHYSICAL: [
    { didi: 'debit', text: 2 },
    { didi: 'cart', text: 3 },
    { didi: 'qr', text: 5 },
  ],
  DIGITAL: [
    { didi: 'cart', text: 4 },
    { didi: 'qr', text: 5 },
  ],
};

/** Explains what the customer can do with a physical or a virtual debit card. */
export function DebitCardBanner({ typeDebit }: { typeDebit: EnumCardTypes }) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.banner}>
      <Title accessibilityRole="header" text={getText('debit.banner.title')} />
      <ScrollView
        horizontal
        tabIndex={0} // so that a keyboard can scroll the list
        showsHorizontalScrollIndicator={false}
        style={styles.wide}
        contentContainerStyle={styles.uses}
      >
        {uses[typeDebit].map(({ didi, text }) => (
          <View key={text} style={[styles.use, { width: width * 0.76 }]}>
            <Zivu name={didi} size={24} color={Colors.dodgerBlue} />
            <View style={styles.words}>
              <Title text={getText(`debit.banner.title${text}`)} />
              <SecondLine text={getText(`debit.banner.subtitle${text}`)} />
            </View>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { gap: 8 },
  /** Cancels the page's padding, so that the list scrolls up to the screen's edges. */
  wide: { marginHorizontal: -16 },
  uses: { gap: 12, paddingHorizontal: 16 },
  use: {
    ...frame,
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Colors.white,
  },
  words: { flex: 1 },
});
