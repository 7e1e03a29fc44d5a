import { StyleSheet, View } from 'react-native';

import { TextView, Title } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** The kind of order and its amount, at the top of the confirmation. */
export const BodyHeader = ({ label, title }: { label: string; title: string }) => (
  <View accessible accessibilityRole="header" style={styles.header}>
    <Title align="center" color={Colors.white} text={label} />
    <TextView bold align="center" size={FontSizes.fontBigMedium2} color={Colors.white} text={title} />
  </View>
);

const styles = StyleSheet.create({ header: { gap: 8, padding: 16 } });
