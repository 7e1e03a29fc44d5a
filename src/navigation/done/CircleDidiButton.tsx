import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { usePressGuard } from '@/components/buttons/usePressGuard';
import { AppPicture } from '@/components/drawings/AppPicture';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { noop } from '@/utils/noop';

type Look = {
  testID?: string;
  /** The name of one of the app's pictures, not a URL. */
  uri: PictureName;
  tintColor?: string;
  backgroundColor?: string;
  size?: number;
  containerStyle?: StyleProp<ViewStyle>;
};
/** With `onPress` the circle is a button, and needs a label for screen readers. Without, it is only a decoration. */
type CircleDidiButtonProps = Look &
  ({ onPress: () => void; label: string } | { onPress?: undefined; label?: undefined });

export function CircleDidiButton({
  testID,
  uri,
  tintColor,
  backgroundColor,
  size = 48,
  containerStyle,
  onPress,
  label,
}: CircleDidiButtonProps) {
  const press = usePressGuard(onPress ?? noop, 300);
  const circle = { width: size, height: size, borderRadius: size / 2, backgroundColor };
  const look = [styles.centre, circle, containerStyle];
  const picture = <AppPicture name={uri} size={size * 0.4} tintColor={tintColor} />;
  if (!onPress) {
    return (
      <View style={look} testID={testID}>
        {picture}
      </View>
    );
  }
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      style={look}
      testID={testID}
      onPress={press}
    >
      {picture}
    </Pressable>
  );
}

const styles = StyleSheet.create({ centre: { alignItems: 'center', justifyContent: 'center' } });
