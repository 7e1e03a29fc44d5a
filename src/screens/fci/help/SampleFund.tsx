import { Colors } from '@/theme/Colors';
import { noop } from '@/utils/noop';

import { FundRow } from '../list/FundRow';
import { Pill } from '../Pill';
import { Sample } from './Sample';

export const SampleFund = () => (
  <Sample>
    <FundRow
      fund={{
        id: 0,
        species: '14296',
        name: 'Lumo Renta Pesos',
        fundRisk: 'CAUTELOSO',
        fundStatus: 'OPEN',
        minAmount: 0,
        timeFrom: '',
        timeTo: '',
        fundDetail: { sharePrice: 1, volume: 0, composition: [], yearPerformant: 90, monthPerformant: 0 },
      }}
      performance={<Pill arrow="up" text="90%" background={Colors.transparentGreen} />}
      onPress={noop}
    />
  </Sample>
);
