import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { DollarMepDoneScreenParams } from '../DolarMepStackParams';

/** Shows the result of an accreditation. The trading screen below it is new, so it loads everything again. */
export const showDollarMepDoneScreen = (navigation: AnyNavigation, params: DollarMepDoneScreenParams): void =>
  resetTo(navigation, [
    { name: 'InvestmentSelectorScreen' },
    { name: 'DolarMepMainScreen' },
    { name: 'DollarMepDoneScreen', params },
  ]);
