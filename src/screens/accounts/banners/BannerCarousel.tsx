import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { Boundary } from '@/components/layout/Boundary';

import { BANNER_GAP, bannerWidth } from './bannerLayout';
import { ProductBanner } from './ProductBanner';
import type { ProductBannerItem } from './ProductBannerItem';

/** Banners side by side, which snap into place after scrolling. A single one takes the whole width. */
export function BannerCarousel({ banners }: { banners: readonly ProductBannerItem[] }) {
  const width = bannerWidth(useWindowDimensions().width);
  const [only, ...others] = banners;
  if (only && others.length === 0) {
    return (
      <View style={styles.banners} testID="ProductsBanner">
        <ProductBanner productToRender={only} />
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      snapToInterval={width + BANNER_GAP}
      style={styles.carousel}
      contentContainerStyle={styles.banners}
      testID="ProductsBanner"
    >
      {banners.map((banner) => (
        <Boundary key={banner.title}>
          <View style={[styles.banner, { width }]}>
            <ProductBanner productToRender={banner} />
          </View>
        </Boundary>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  /** For browsers: banners snap into place, and scrolling past the last one doesn't scroll the page. */
  carousel: {
    flexGrow: 0,
    scrollSnapType: 'x mandatory',
    scrollPaddingLeft: 16,
    overscrollBehaviorX: 'contain',
  } as ViewStyle,
  /** The shadows need room inside the carousel. */
  banners: { gap: BANNER_GAP, paddingHorizontal: 16, paddingBottom: BANNER_GAP },
  banner: { scrollSnapAlign: 'start' } as ViewStyle,
});
