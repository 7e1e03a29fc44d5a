import { use } from 'react';
import { StyleSheet, View } from 'react-native';

import { Heading } from '@/components/texts/Heading';

import { CloseCross } from './CloseCross';
import { ModalContext } from './ModalContext';

/** A sheet's title beside the cross that closes it. */
export function SheetTitle({ title }: { title: string }) {
  const { close } = use(ModalContext);
  return (
    <View style={styles.row}>
      <CloseCross onPress={close} />
      <Heading accessibilityRole="header" text={title} style={styles.title} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  title: { flexShrink: 1 },
});
