import type { NavigatorScreenParams } from '@react-navigation/native';

import type { DolarMepStackParams } from '@/screens/investments/DolarMepStackParams';

/** Returns the wanted screen, or the investor's test if the customer has no valid investor's profile. */
export function investmentScreen(
  investorProfile: string,
  wanted: 'InvestmentSelectorScreen' | 'DolarMepMainScreen',
): NavigatorScreenParams<DolarMepStackParams> {
  if (investorProfile === 'no_test') return { screen: 'InvestorProfileIntroScreen' };
  if (investorProfile === 'annual_renewal')
    return { screen: 'InvestorProfileIntroScreen', params: { annualRenewal: true } };
  return { screen: wanted };
}
