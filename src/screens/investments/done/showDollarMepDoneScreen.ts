import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { DollarMepDoneScreenParams } from '../DolarMepStackParams';

/** The end of an accreditation, over a trading screen that loads everything anew. */
export const showDollarMepDoneScreen = (navigation: AnyNavigation, params: DollarMepDoneScreenParams): void =>
  resetTo(navigation, [
    { name: 'InvestmentSelectorScreen' },
    { name: 'DolarMepMainScreen' },
    { name: 'DollarMepDoneScreen', params },
  ]);
