import { useNavigation } from '@react-navigation/native';

import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import { useStore } from '@/store/useStore';

import { investmentScreen } from './investmentScreen';

/** The ways into the investments from the buttons of an account. */
export function useInvestments() {
  const { navigate } = useNavigation();
  const investorProfile = useStore(({ app }) => app.investorProfile);
  const hasMepAccount = useStore(({ app }) => app.mep.hasMepAccount);

  function open(wanted: Parameters<typeof investmentScreen>[1]) {
    if (investorProfile === 'no_test') Analytics.track(Events.INVESTOR_PROFILE.CLICK_BANNER_PERFIL_INVERSOR);
    navigate('DolarMepStack', investmentScreen(investorProfile, wanted));
  }
  return {
    openInvestments: () => open('InvestmentSelectorScreen'),
    openDolarMep: () => open(hasMepAccount ? 'DolarMepMainScreen' : 'InvestmentSelectorScreen'),
  };
}
