import { StyleSheet, View } from 'react-native';

import { BodyText } from '@/components';
import { Colors } from '@/theme/Colors';

import { writeRate } from './writeRate';

type Props = { cft: number | undefined; tna: number | undefined };

/** What a loan costs by the year, with everything in and without. */
export const RatesChip = ({ cft = 0, tna = 0 }: Props) => (
  <View style={styles.chip}>
    <BodyText align="center">
      <BodyText semiBold text={`CFT ${writeRate(cft)}%`} />
      <BodyText text={` - TNA ${writeRate(tna)}%`} />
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
