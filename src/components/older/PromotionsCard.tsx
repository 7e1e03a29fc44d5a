import { StyleSheet, useWindowDimensions } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { Skeleton } from '@/components/progress/Skeleton';
import { Title } from '@/components/texts/Title';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

type Props = { text?: string; loadingStatus?: boolean; onPress?: () => void };

/** A link to the promotions, or a grey placeholder while they load. */
export function PromotionsCard({
  text = getText('showPromos'),
  loadingStatus = true,
  onPress = noop,
}: Props) {
  const { width } = useWindowDimensions();
  if (loadingStatus) return <Skeleton width={0.45 * width} height={32} color={Colors.cardGrey} />;
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <Zivu name="promotions" size={26} color={Colors.brandBlue} />
      <Title text={text} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 8, minHeight: 44 },
});
