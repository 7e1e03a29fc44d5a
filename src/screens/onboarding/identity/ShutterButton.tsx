import { Animated, StyleSheet, View } from 'react-native';

import { Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { useMoving } from '@/utils/useMoving';

type Props = { onPress: () => void; disabled?: boolean };

/** The button that takes a photo. It appears by growing to its size. */
export function ShutterButton({ onPress, disabled = false }: Props) {
  const scale = useMoving(1, { from: 0.01, duration: 300 });
  return (
    <Animated.View style={[styles.place, { transform: [{ scale }] }]}>
      <Touchable
        accessibilityLabel={getText('openingHelp.takePhoto')}
        disabled={disabled}
        onPress={onPress}
        style={styles.ring}
        testID="ShutterButton"
      >
        <View style={styles.shutter}>
          <Zivu name="camera" size={28} color={Colors.white} />
        </View>
      </Touchable>
    </Animated.View>
  );
}

const circle = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  place: { alignSelf: 'center' },
  ring: {
    ...circle,
    width: 80,
    height: 80,
    borderWidth: 4,
    borderRadius: 40,
    borderColor: Colors.borderGrey,
  },
  shutter: { ...circle, width: 62, height: 62, borderRadius: 31, backgroundColor: Colors.red },
});
