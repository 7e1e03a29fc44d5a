import { Pressable, StyleSheet } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { getText } from '@/i18n/getText';

type HeaderBackProps = {
  tintColor?: string | undefined;
  /** "close" draws a cross in place of the arrow. */
  picture?: 'back_didi' | 'close';
  onPress: () => void;
};

/** A header's back button. Not the kit's `Pressable`, which ignores a quick second tap: two taps go back two pages. */
export function HeaderBack({ tintColor, picture = 'back_didi', onPress }: HeaderBackProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={getText(picture === 'close' ? 'close' : 'goBack')}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      testID="Header.back"
    >
      <AppPicture name={picture} size={24} tintColor={tintColor} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
});
