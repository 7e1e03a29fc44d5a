import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppPicture, Title, Touchable } from '@/components';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { frame } from '@/theme/frame';

type Props = { title: string; didi: PictureName; onPress: () => void; testID?: string };

/** A product that can be added to the account: two of them fill a row. */
export function MarketplaceSquareCard({ title, didi, onPress, testID }: Props) {
  const size = 0.46 * useWindowDimensions().width;
  return (
    <Touchable
      onPress={onPress}
      style={[styles.card, { width: size - 16, minHeight: 0.8 * size }]}
      testID={testID}
    >
      <View style={styles.picture}>
        <AppPicture name={didi} size={24} tintColor={Colors.black} />
      </View>
      <Title align="center" text={title} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    ...frame,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 8,
    backgroundColor: Colors.white,
  },
  picture: { padding: 8, borderRadius: 8, backgroundColor: Colors.newBackgroundGrey },
});
