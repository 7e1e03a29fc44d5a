import type { FciTenureItem } from '@/services/FciService.types';
import { noop } from '@/utils/noop';

import { HoldingCard } from '../home/HoldingCard';
import { Sample } from './Sample';

const order: FciTenureItem = {
  specie: '14296',
  fciName: 'Lumo Renta Pesos',
  status: 'PENDING',
  investmentAmount: 105_917.8,
};

export const SampleOrder = () => (
  <Sample>
    <HoldingCard item={order} symbol="$" onPress={noop} />
  </Sample>
);
