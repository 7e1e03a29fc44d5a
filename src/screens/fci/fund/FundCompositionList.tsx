import { StyleSheet, View } from 'react-native';

import { BodyText, ProgressBar, Title } from '@/components';
import type { FciCompositionItem } from '@/services/FciService.types';
import { Colors } from '@/theme/Colors';

import { Box } from './Box';

/** What a fund is invested in, with the share of each item. */
export const FundCompositionList = ({ fciList }: { fciList: readonly FciCompositionItem[] | undefined }) =>
  fciList?.length ? (
    <Box style={styles.list}>
      {fciList.map(({ name, percentage }) => (
        <View key={name} accessible style={styles.row}>
          <BodyText text={name} style={styles.name} />
          <ProgressBar
            label={name}
            value={percentage}
            max={100}
            color={Colors.dodgerBlue}
            style={styles.bar}
          />
          <Title align="right" text={`${percentage.toFixed(2)}%`} style={styles.part} />
        </View>
      ))}
    </Box>
  ) : null;

const styles = StyleSheet.create({
  list: { gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  name: { flexGrow: 1, flexBasis: '30%' },
  bar: { width: '40%' },
  part: { minWidth: 56 },
});
