import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { MoneyInput } from '@/components/inputs/MoneyInput';
import { MyTextInput } from '@/components/inputs/MyTextInput';
import { ListItem2 } from '@/components/lists/ListItem2';
import { Colors } from '@/theme/Colors';

/** A form above many rows. `npm run bench kit` measures how fast one can type into it. */
export default function Section() {
  const [amount, setAmount] = useState(0);
  const [reference, setReference] = useState('');
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <MoneyInput value={amount} onChange={({ value }) => setAmount(value)} testID="amount" />
      <MyTextInput label="Referencia" value={reference} onChangeText={setReference} testID="reference" />
      <View>
        {Array.from({ length: 200 }, (_, row) => (
          <ListItem2
            // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no other key
            key={row}
            underline
            chevron
            title={`Contacto ${row + 1}`}
            subtitle="Banco Demo"
            onPress={() => setReference(`Contacto ${row + 1}`)}
          />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { gap: 8, padding: 16, backgroundColor: Colors.white } });
