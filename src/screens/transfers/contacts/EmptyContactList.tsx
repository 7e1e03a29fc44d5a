import { StyleSheet, View } from 'react-native';

import { TextView } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { title: string; subtitle?: string };

/** Says why there is no contact to be seen, and what can be done about it. */
export const EmptyContactList = ({ title, subtitle }: Props) => (
  <View style={styles.texts}>
    <TextView semiBold align="center" size={FontSizes.fontSubTitle} color={Colors.mineShaft} text={title} />
    <TextView align="center" size={FontSizes.fontSubTitle} color={Colors.newGray} text={subtitle} />
  </View>
);

const styles = StyleSheet.create({ texts: { gap: 8, paddingVertical: 32, paddingHorizontal: 16 } });
