import { StyleSheet, View } from 'react-native';

import { Skeleton, TextView, Title } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

type Props = {
  title: string;
  /** `undefined` while it is loading. */
  amount: number | undefined;
};

/** A box with a month's total income or expenses. */
export const AdiTotalBox = ({ title, amount }: Props) => (
  <View style={styles.box}>
    <View style={styles.label}>
      <TextView medium lines={1} size={FontSizes.fontMin} color={Colors.blueText} text={title} />
    </View>
    {amount === undefined ? (
      <Skeleton width={96} height={20} />
    ) : (
      <Title lines={1} text={Formatter.currencyWithSpace(Math.abs(amount))} />
    )}
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    minWidth: '45%',
    alignItems: 'center',
    marginTop: 12,
    paddingHorizontal: 8,
    paddingBottom: 12,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  /** Overlaps the top edge of the box. */
  label: {
    marginTop: -12,
    marginBottom: 8,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: Colors.labelBlue,
  },
});
