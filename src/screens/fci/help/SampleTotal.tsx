import { View } from 'react-native';

import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { InvestmentAmountComponent } from '../home/InvestmentAmountComponent';
import { Sample } from './Sample';

const totals = [{ symbol: '$', amount: 280_876.71, gainedToday: 1500 }];

export const SampleTotal = () => (
  <Sample>
    <View style={{ borderRadius: 16, backgroundColor: Colors.dodgerBlue }}>
      <InvestmentAmountComponent totals={totals} onPress={noop} />
    </View>
  </Sample>
);
