import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { TextView } from '@/components/texts/TextView';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';

export type Story = { title: string; subtitle: string; image: PictureName };

type Props = {
  data?: Story | undefined;
  /** Style of the picture's box. */
  customImage?: StyleProp<ViewStyle>;
};

/** The usual card of `StoriesModal`: text above, a picture below. */
export function StoriesWithImage({ data, customImage }: Props) {
  const { width: window } = useWindowDimensions();
  const width = Math.min(375, window);
  return (
    <View style={styles.page}>
      <View style={styles.words}>
        <TextView bold accessibilityRole="header" text={data?.title} size={FontSizes.fontTitle} />
        <TextView text={data?.subtitle} size={FontSizes.fontBigMedium} />
      </View>
      {data ? (
        <View style={[styles.picture, customImage]}>
          <AppPicture name={data.image} width={width} height={width * 0.8} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between', gap: 24 },
  words: { gap: 24, paddingHorizontal: 16 },
  picture: { alignItems: 'center' },
});
