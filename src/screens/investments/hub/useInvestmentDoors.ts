import { useNavigation } from '@react-navigation/native';
import { use, useState } from 'react';

import { Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { useExchangeGate } from '@/navigation/investments/useExchangeGate';
import { Analytics } from '@/services/Analytics';
import { FlowStatusContext } from '@/services/flowStatus/FlowStatusContext';
import { whyClosed } from '@/services/flowStatus/whyClosed';
import { needMepAccount } from '@/services/investments/needMepAccount';
import { useAccountIn } from '@/store/useAccountIn';
import { whileSpinning } from '@/store/whileSpinning';
import { formatAccount } from '@/utils/formatAccount';
import { useLoading } from '@/utils/useLoading';

import type { DolarMepNavigation } from '../DolarMepStackParams';
import { showUnknownAccount } from './showUnknownAccount';

/** The customer's right to invest, from the bank. `userEnableProducts` is `undefined` while it is unknown. */
type Right = {
  userCanOperate: boolean;
  userReason: string;
  userEnableProducts: readonly string[] | undefined;
};

export const RECENTLY_ONBOARDED = 'RECENTLY_ONBOARDED';

/** Returns the functions that open each product. Customers without an investment account are led to its opening. */
export function useInvestmentDoors({ userCanOperate, userReason, userEnableProducts }: Right) {
  const navigation = useNavigation<DolarMepNavigation<'InvestmentSelectorScreen'>>();
  const { checkFlowStatusAndExecute } = use(FlowStatusContext);
  const pesos = useAccountIn('ARS');
  const { question, ensureValidatedPhone, canExchange } = useExchangeGate();
  const { loading: isOpeningAccount, waitFor } = useLoading();
  const [areFundsOff, setFundsOff] = useState(false);

  async function openAccount(onOpen?: () => void) {
    if (!(await ensureValidatedPhone()) || !navigation.isFocused()) return;
    await checkFlowStatusAndExecute(FlowTypes.DOLLAR_MEP_ACCOUNT_OPENING, () => {
      onOpen?.();
      navigation.navigate('CreateInvestmentsAccount');
    });
  }

  // While the right is unknown, every product opens: the bank checks every order.
  const isUnknown = userEnableProducts === undefined;
  async function enter(product: string, open: () => void, openAccountFirst: () => Promise<void>) {
    const hasMepAccount = await needMepAccount();
    if (!navigation.isFocused()) return;
    if (typeof hasMepAccount !== 'boolean') showUnknownAccount();
    else if (hasMepAccount && (isUnknown || userEnableProducts.includes(product))) open();
    else if (!hasMepAccount && userReason !== RECENTLY_ONBOARDED) await openAccountFirst();
  }

  return {
    phoneQuestion: question,
    isOpeningAccount,
    areFundsOff,
    closeFundsOff: () => setFundsOff(false),

    openDollarMep: (goToTarget?: string) =>
      enter(
        'DOLLAR_MEP',
        () => {
          Analytics.track(Events.MEP.CLIC_DOLAR_MEP);
          navigation.navigate('DolarMepMainScreen', { goToTarget });
        },
        async () => {
          if (userCanOperate || isUnknown)
            await waitFor(openAccount(() => Analytics.track(Events.MEP.INTENCION_CREARCUENTA)));
        },
      ),

    async openInvestmentFunds() {
      Analytics.track(Events.CLICK_FCI_HOME_INVERSIONES);
      const isOff = await whileSpinning(whyClosed(FlowTypes.FCI));
      if (!navigation.isFocused()) return; // the customer has left this page meanwhile
      if (isOff) return setFundsOff(true);
      await enter(
        'FCI',
        () => navigation.navigate('FciStack', { screen: 'FciMainScreen' }),
        () => waitFor(openAccount()),
      );
    },

    async openOfficialDollar() {
      Analytics.track(Events.CLICK_DOLAR_OFICIAL_HOME_INVERSIONES);
      if (!(await canExchange())) return;
      navigation.navigate('GenericStack', {
        screen: 'CoinsTransactionsScreen',
        params: { ...(pesos && { account: formatAccount(pesos) }), isEuro: false, isSelling: false },
      });
    },

    openFixedTerm() {
      Analytics.track(Events.CLICK_PF_HOME_INVERSIONES);
      navigation.navigate('FixedTermsStack', { screen: 'FixedTermsPendingsScreen' });
    },
  };
}
