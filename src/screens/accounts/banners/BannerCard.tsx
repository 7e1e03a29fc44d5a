import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { TextView, Title, useLargeLetters } from '@/components';
import { Pressable } from '@/components/buttons/Pressable';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { BANNER_HEIGHT, isSmallScreen } from './bannerLayout';
import type { ProductBannerItem } from './ProductBannerItem';

type Props = { item: ProductBannerItem; testID: string; children: ReactNode };

/** A banner with title and text; `children` is the picture beside them. */
export function BannerCard({ item, testID, children }: Props) {
  const { title, body, onPress, backgroundColorContainer: backgroundColor = Colors.white } = item;
  const color = item.colorText ? Colors.white : Colors.black;
  const isSmall = isSmallScreen(useWindowDimensions().width);
  const stacked = useLargeLetters();
  return (
    <View style={[GlobalStyles.card, styles.card, { backgroundColor }]} testID={testID}>
      <Pressable
        accessibilityRole="button"
        onPress={onPress}
        style={[styles.area, !stacked && styles.beside]}
        testID={`${title}_action`}
      >
        <View style={[styles.texts, !stacked && styles.left]}>
          <Title color={color} text={title} testID={`${title}_title`} />
          <TextView
            medium
            size={isSmall ? FontSizes.eleven : FontSizes.fontMin}
            color={color}
            text={body}
            testID={`${title}_body`}
          />
        </View>
        {children}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1 },
  area: { flexGrow: 1, minHeight: BANNER_HEIGHT, borderRadius: 8, overflow: 'hidden' },
  beside: { flexDirection: 'row', alignItems: 'center' },
  texts: { paddingVertical: 12, paddingLeft: 16, paddingRight: 8 },
  /** Less padding, so that three lines of text fit beside a picture. */
  left: { flex: 1.9, paddingVertical: 8 },
});
