import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { disabled: boolean; onPress: () => void };

export const ShutterButton = ({ disabled, onPress }: Props) => (
  <Touchable
    accessibilityLabel={getText('dia.attach.photo')}
    disabled={disabled}
    onPress={onPress}
    style={[styles.ring, disabled && styles.resting]}
    testID="PhotoCamera.button.take"
  >
    <View style={styles.disc} />
  </Touchable>
);

const styles = StyleSheet.create({
  ring: {
    alignSelf: 'center',
    width: 72,
    height: 72,
    padding: 4,
    borderWidth: 4,
    borderRadius: 36,
    borderColor: Colors.white,
  },
  resting: { opacity: 0.5 },
  disc: { flex: 1, borderRadius: 28, backgroundColor: Colors.white },
});
