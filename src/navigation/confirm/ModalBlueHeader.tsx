import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Title } from '@/components/texts/Title';
import { Colors } from '@/theme/Colors';

import { HeaderBack } from '../HeaderBack';

type ModalBlueHeaderProps = { title: string; onBackButtonPress: () => void };

/** The blue header for full-screen modals, which lie outside every stack. */
export function ModalBlueHeader({ title, onBackButtonPress }: ModalBlueHeaderProps) {
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <HeaderBack tintColor={Colors.white} onPress={onBackButtonPress} />
      <Title
        accessibilityRole="header"
        align="center"
        color={Colors.white}
        text={title}
        style={styles.title}
      />
      <View style={styles.balance} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 56, backgroundColor: Colors.dodgerBlue },
  title: { flex: 1 },
  balance: { width: 48 },
});
