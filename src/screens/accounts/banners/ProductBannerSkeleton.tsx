import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Skeleton } from '@/components';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { BANNER_GAP, BANNER_HEIGHT, bannerWidth } from './bannerLayout';

/** The placeholder of the banners while they are loading. */
export function ProductBannerSkeleton() {
  const { width } = useWindowDimensions();
  return (
    <View style={[GlobalStyles.card, styles.card, { width: bannerWidth(width) }]}>
      <Skeleton width={100} height={16} />
      <Skeleton width={200} height={16} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    height: BANNER_HEIGHT,
    marginHorizontal: 16,
    marginBottom: BANNER_GAP,
    paddingHorizontal: 16,
    justifyContent: 'center',
    gap: 8,
  },
});
