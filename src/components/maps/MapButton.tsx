import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

type Props = { name: string; onPress: () => void; children: ReactNode };

export const MapButton = ({ name, onPress, children }: Props) => (
  <Touchable accessibilityLabel={name} onPress={onPress} style={[GlobalStyles.card, styles.button]}>
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
});
