import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

type Props = {
  title?: string | undefined;
  subtitle?: string | undefined;
  /** Whether the step has been reached. */
  enabled?: boolean;
  onPress?: () => void;
  /** A picture's name. */
  image?: { uri: PictureName };
  color?: { titleColor: string; subtitleColor: string };
};

const usualColors = { titleColor: Colors.black, subtitleColor: Colors.warmGray };

/** One of the main steps of a delivery. */
export function StepTracking({
  title = '',
  subtitle = '',
  enabled = true,
  onPress = noop,
  image = { uri: 'check' },
  color: { titleColor, subtitleColor } = usualColors,
}: Props) {
  if (!enabled) {
    return (
      <View style={styles.step}>
        <View style={styles.ring} />
        <BodyText medium color={Colors.lightGray} text={title} style={styles.words} />
      </View>
    );
  }
  const content = (
    <>
      <AppPicture name={image.uri} size={20} />
      <View style={styles.words}>
        <BodyText medium color={titleColor} text={title} />
        <TextView size={FontSizes.fontMin} color={subtitleColor} text={subtitle} />
      </View>
    </>
  );
  if (onPress === noop) return <View style={styles.step}>{content}</View>;
  return (
    <Touchable onPress={onPress} style={styles.step}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 50 },
  ring: { width: 20, height: 20, borderWidth: 2, borderRadius: 10, borderColor: Colors.silver },
  words: { flex: 1 },
});
