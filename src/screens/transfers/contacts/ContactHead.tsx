import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { InitialCharactersCircle, TextView } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { name: string; children?: ReactNode };

/** The initials and the name of the person that a page is about. */
export const ContactHead = ({ name, children }: Props) => (
  <View style={styles.head}>
    <InitialCharactersCircle name={name} size={FontSizes.fontTitle} style={styles.person} />
    <TextView semiBold align="center" size={FontSizes.twenty} color={Colors.mineShaft} text={name} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: 8, padding: 16 },
  person: { width: 72, height: 72, borderRadius: 36 },
});
