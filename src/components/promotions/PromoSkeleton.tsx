import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { Skeleton } from '@/components/progress/Skeleton';
import { Colors } from '@/theme/Colors';

type Props = {
  /** Added to the default style of the box. */
  style?: StyleProp<ViewStyle>;
  showTitle?: boolean | undefined;
};

/** The placeholder of a promotion, or of a similar card, that is loading. */
export function PromoSkeleton({ style, showTitle = false }: Props) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.column}>
      {showTitle ? <Skeleton width={width * 0.3} height={19} color={Colors.cardGrey} /> : null}
      <Skeleton width={width - 46} height={180} radius={8} style={style} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: 8 } });
