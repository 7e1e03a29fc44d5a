import { StyleSheet, View } from 'react-native';

import { AppPicture, TextView } from '@/components';
import type { CardSegment } from '@/constants/CardSegment';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';

const pictures: Readonly<Record<string, PictureName>> = {
  STANDARD: 'mini-green',
  GOLD: 'mini-gold',
  PLATINUM: 'mini-platinum',
  BLACK: 'mini-black',
} satisfies Record<CardSegment, PictureName>;

type Props = { segment: string | undefined; mask: string | undefined };

/** A small picture of the credit card with its masked number. */
export function MiniCard({ segment = 'STANDARD', mask }: Props) {
  const isDark = segment === 'STANDARD' || segment === 'BLACK';
  return (
    <View>
      <AppPicture name={pictures[segment] ?? 'mini-green'} width={112} height={70} />
      <View style={[styles.number, { backgroundColor: isDark ? Colors.white : Colors.black }]}>
        <TextView
          medium
          maxFontSizeMultiplier={1}
          size={FontSizes.eight}
          color={isDark ? Colors.black : Colors.white}
          text={mask}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  number: { position: 'absolute', left: 8, bottom: 8, paddingHorizontal: 6, borderRadius: 8 },
});
