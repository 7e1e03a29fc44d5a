import { StyleSheet } from 'react-native';

import { BodyText, ListItem2 } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = { title: string; subtitle: string; price: string | number; onPress: () => void };

/** A row for a paid bill: its company, date and amount. */
export const ReceiptItem = ({ title, subtitle, price, onPress }: Props) => (
  <ListItem2
    chevron
    title={title}
    subtitle={subtitle}
    subtitleStyle={styles.date}
    right={<BodyText medium text={price} />}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({ date: { fontSize: FontSizes.fontMin, color: Colors.newGray } });
