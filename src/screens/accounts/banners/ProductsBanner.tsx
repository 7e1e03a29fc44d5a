import { ScrollView, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { useStore } from '@/store/useStore';

import { BANNER_GAP, bannerWidth } from './bannerLayout';
import { ProductBanner } from './ProductBanner';
import { ProductBannerSkeleton } from './ProductBannerSkeleton';
import { useProductsBanner } from './useProductsBanner';

/** What the home offers this customer, side by side. */
export function ProductsBanner() {
  const screen = useWindowDimensions().width;
  const { productsBanner, loading } = useProductsBanner(
    useStore(({ app }) => app.investorProfile),
    useStore(({ app }) => app.bannerCreditCardOffer),
    useStore(({ app }) => app.newRequestCreditCard),
  );
  if (loading) return <ProductBannerSkeleton />;
  if (productsBanner.length === 0) return null;

  const isOnly = productsBanner.length === 1;
  const width = isOnly ? screen - 32 : bannerWidth(screen);
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      scrollEnabled={!isOnly}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      snapToInterval={width + BANNER_GAP}
      style={styles.carousel}
      contentContainerStyle={styles.banners}
      testID="ProductsBanner"
    >
      {productsBanner.map((item) => (
        <View key={item.title} style={[styles.banner, { width }]}>
          <ProductBanner productToRender={item} />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  /** A browser snaps by these, and keeps the page around from moving along. */
  carousel: {
    flexGrow: 0,
    scrollSnapType: 'x mandatory',
    scrollPaddingLeft: 16,
    overscrollBehaviorX: 'contain',
  } as ViewStyle,
  /** The shadows need room inside the carousel. */
  banners: { gap: BANNER_GAP, paddingHorizontal: 16, paddingBottom: 8 },
  banner: { scrollSnapAlign: 'start' } as ViewStyle,
});
