import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = { onPress: () => void; disabled?: boolean };

/** The button that takes a photo. It appears by growing to its size. */
export function ShutterButton({ onPress, disabled = false }: Props) {
  const scale = useSharedValue(0.01);
  useEffect(() => scale.set(withTiming(1, { duration: 300 })), [scale]);
  const grown = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  return (
    <Animated.View style={[styles.place, grown]}>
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
