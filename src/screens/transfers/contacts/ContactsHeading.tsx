import { StyleSheet } from 'react-native';

import { TextView } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

/** Over a group of cards. */
export const ContactsHeading = ({ text }: { text: string }) => (
  <TextView
    semiBold
    accessibilityRole="header"
    size={FontSizes.fontSubTitle}
    color={Colors.mineShaft}
    text={text}
    style={styles.heading}
  />
);

const styles = StyleSheet.create({ heading: { marginTop: 24, marginBottom: 8 } });
