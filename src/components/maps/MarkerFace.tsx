import { StyleSheet, View } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { BodyText } from '@/components/texts/BodyText';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';

type Props = { picture: PictureName; size: number /** Number of markers here. */; count: number };

export function MarkerFace({ picture, size, count }: Props) {
  if (count === 1) return <AppPicture name={picture} size={size} />;
  return (
    <View style={[styles.several, { width: size, height: size, borderRadius: size / 2 }]}>
      <BodyText bold color={Colors.white} maxFontSizeMultiplier={1} text={count} />
    </View>
  );
}

const styles = StyleSheet.create({
  several: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: Colors.white,
    backgroundColor: Colors.dodgerBlue,
  },
});
