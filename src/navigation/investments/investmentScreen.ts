import type { NavigatorScreenParams } from '@react-navigation/native';

import type { DolarMepStackParams } from '@/screens/investments/DolarMepStackParams';

/** Where a way into the investments leads: who has no valid investor's profile answers the test first. */
export function investmentScreen(
  investorProfile: string,
  wanted: 'InvestmentSelectorScreen' | 'DolarMepMainScreen',
): NavigatorScreenParams<DolarMepStackParams> {
  if (investorProfile === 'no_test') return { screen: 'InvestorProfileIntroScreen' };
  if (investorProfile === 'annual_renewal')
    return { screen: 'InvestorProfileIntroScreen', params: { annualRenewal: true } };
  return { screen: wanted };
}
