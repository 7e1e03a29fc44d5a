import { StyleSheet, View } from 'react-native';

import { BodyText, Title } from '@/components';
import { getText } from '@/i18n/getText';
import type { FciFund } from '@/services/FciService.types';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';

import { useFund } from '../useFund';
import { Box } from './Box';

const Fact = ({ label, value }: { label: string; value: string | undefined }) =>
  value ? (
    <View accessible style={styles.fact}>
      <BodyText color={Colors.newGray} text={label} />
      <Title text={value} />
    </View>
  ) : null;

/** The opening hours of a fund, and the minimum amount of an order. */
export function BodyFund({ data }: { data: FciFund }) {
  const { symbol } = useFund(data.species);
  const { minAmount } = data;
  return (
    <Box style={styles.box}>
      <Fact label={getText('fci.opening')} value={data.timeFrom && `${data.timeFrom} h`} />
      <Fact label={getText('fci.close')} value={data.timeTo && `${data.timeTo} h`} />
      <Fact
        label={getText('fci.monMin')}
        value={minAmount === undefined ? '-' : Formatter.currency(minAmount, symbol)}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  fact: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8, flexGrow: 1, flexBasis: '45%' },
});
