import { ScrollView, StyleSheet } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { FontSizes } from '@/theme/FontSizes';

export default function Section() {
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {Object.values(FontSizes).map((size) => (
        <TextView key={size} size={size} text={`${size} Aáñ Transferiste $85.000,00`} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, gap: 16 } });
