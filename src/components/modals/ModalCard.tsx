import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';

import { GlobalStyles } from '@/theme/GlobalStyles';

import { Glide } from './Glide';
import { TapAway } from './TapAway';

type Props = ViewProps & {
  /** If `false`, the card is never higher than the screen, and its content has to scroll by itself. */
  scrollable?: boolean | undefined;
  children?: ReactNode;
};

/** The white card in the middle of a `ModalBase`. One that is higher than the screen scrolls. */
export function ModalCard({ scrollable = true, style, ...view }: Props) {
  const card = <Glide way="card" {...view} style={[GlobalStyles.card, styles.card, style]} />;
  if (!scrollable) {
    return (
      <View pointerEvents="box-none" style={styles.window}>
        {card}
      </View>
    );
  }
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      <TapAway style={StyleSheet.absoluteFill} />
      {card}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, justifyContent: 'center', paddingVertical: 32 },
  page: { flexGrow: 1, justifyContent: 'center', paddingVertical: 32 },
  card: { flexShrink: 1, marginHorizontal: 16, padding: 16 },
});
