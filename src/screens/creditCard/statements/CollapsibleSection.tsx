import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Title, Touchable, Zivu } from '@/components';
import { Colors } from '@/theme/Colors';

type Props = { title: string; children: ReactNode };

/** A title that shows and hides what stands under it. */
export function CollapsibleSection({ title, children }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.title}>
        <Title text={title} style={styles.text} />
        <Zivu name={isOpen ? 'chevron-up' : 'chevron-right'} size={24} color={Colors.mineShaft} />
      </Touchable>
      <View style={!isOpen && { display: 'none' }}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingHorizontal: 16 },
  text: { flex: 1 },
});
