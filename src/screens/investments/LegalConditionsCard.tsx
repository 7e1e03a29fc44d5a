import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { TextView, Touchable, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { frame } from '@/theme/frame';

type Props = {
  title: string;
  legalBodyText: string | undefined;
  style?: StyleProp<ViewStyle>;
  /** Style of the row that is pressed. */
  stylesButton?: StyleProp<ViewStyle>;
};

/** A card that shows a legal text when its title is pressed. Hidden if the bank has none. */
export function LegalConditionsCard({ title, legalBodyText, style, stylesButton }: Props) {
  const [isOpen, setOpen] = useState(false);
  if (!legalBodyText) return null;
  return (
    <View style={[styles.card, style]}>
      <Touchable
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={[styles.title, stylesButton]}
        testID="LegalConditionsCard"
      >
        <TextView size={FontSizes.ten} color={Colors.mineShaft} style={styles.text} text={title} />
        <Zivu name={isOpen ? 'chevron-up' : 'chevron-right'} size={20} color={Colors.mineShaft} />
      </Touchable>
      {isOpen ? (
        <TextView size={FontSizes.ten} color={Colors.newGray} style={styles.body} text={legalBodyText} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...frame, backgroundColor: Colors.white },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, paddingHorizontal: 16 },
  text: { flex: 1 },
  body: { fontStyle: 'italic', paddingHorizontal: 16, paddingBottom: 16 },
});
