import { useNavigation } from '@react-navigation/native';

import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { needMepAccount } from '@/services/investments/needMepAccount';
import { useStore } from '@/store/useStore';

import { investmentScreen } from './investmentScreen';

/** Returns the functions that open the investments, for the buttons of an account. */
export function useInvestments() {
  const { navigate, isFocused } = useNavigation();
  const investorProfile = useStore(({ app }) => app.investorProfile);

  function open(wanted: Parameters<typeof investmentScreen>[1]) {
    if (investorProfile === 'no_test') Analytics.track(Events.INVESTOR_PROFILE.CLICK_BANNER_PERFIL_INVERSOR);
    navigate('DolarMepStack', investmentScreen(investorProfile, wanted));
  }
  return {
    openInvestments: () => open('InvestmentSelectorScreen'),
    async openDolarMep() {
      const hasMepAccount = await needMepAccount();
      if (isFocused()) open(hasMepAccount ? 'DolarMepMainScreen' : 'InvestmentSelectorScreen');
    },
  };
}
