import { StyleSheet, View } from 'react-native';

import { BodyText } from '@/components';
import { Colors } from '@/theme/Colors';
import { writeKnown } from '@/utils/writeKnown';

type Props = { cft: number; tna: number };

/** A loan's yearly rates: the total cost (CFT) and the interest alone (TNA). */
export const RatesChip = ({ cft, tna }: Props) => (
  <View style={styles.chip}>
    <BodyText align="center">
      <BodyText semiBold text={`CFT ${writeKnown(cft, '')}%`} />
      <BodyText text={` - TNA ${writeKnown(tna, '')}%`} />
    </BodyText>
  </View>
);

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'center',
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: 14,
    backgroundColor: Colors.borderGrey,
  },
});
