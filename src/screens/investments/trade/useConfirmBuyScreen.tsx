import { useNavigation } from '@react-navigation/native';
import { use } from 'react';

import { type Conversion, convertAmount } from '@/components/inputs/convertAmount';
import type { MepTermType } from '@/constants/EnumInvestments';
import { Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import { showInvestmentDone } from '@/navigation/investments/showInvestmentDone';
import { Analytics } from '@/services/Analytics';
import { DollarMepService } from '@/services/DollarMepService';
import { FlowStatusContext } from '@/services/flowStatus/FlowStatusContext';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { showErrorSheet } from '@/store/showErrorSheet';
import { showGenericError } from '@/store/showGenericError';
import { noop } from '@/utils/noop';
import { roundAmount } from '@/utils/roundAmount';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import type { DolarMepNavigation } from '../DolarMepStackParams';
import { MepBuyConfirmFooter } from './MepBuyConfirmFooter';
import { MepRateHeader } from './MepRateHeader';
import { purchaseSender } from './tradeSender';

type Props = {
  /** Returns what is wrong with a purchase, or an empty text. */
  check: (pesos: number, dollars: number) => string;
  /** The account in pesos, which pays. */
  account: SavingAccount | undefined;
  destinationAccount: SavingAccount | undefined;
  term: MepTermType;
  dollarMEPAutomaticAccreditation: boolean | undefined;
};

const askPrice = {
  SPOT: DollarMepService.getPurchasePrice,
  TWENTY_FOUR_HOURS: DollarMepService.getPurchase48Price,
};

function track(term: MepTermType, amount: number, exchangeRate: number) {
  const { ACCION_COMPRAR_MEP, ACCION_COMPRAR_MEP_48, ACCION_COMPRAR_MEP_REVENUE } = Events.MEP;
  const event = term === 'SPOT' ? ACCION_COMPRAR_MEP : ACCION_COMPRAR_MEP_48;
  Analytics.track({ ...event, param: { amount, exchangeRate } });
  Analytics.track({ ...ACCION_COMPRAR_MEP_REVENUE, param: { revenue: amount, currency: 'ARS' } });
}

function showDone(term: MepTermType, dollars: number) {
  showInvestmentDone({
    earnsKick: true,
    title: getText('dolarMep.doneScreen.buy.title'),
    subtitle: getText('dolarMep.doneScreen.buy.subtitle'),
    amount: dollars,
    amountSign: 'USD',
    footerTitle: getText('dolarMep.doneScreen.buy.footerTitle'),
    footerSubtitle: getText('dolarMep.doneScreen.buy.footerSubtitle', {
      term: term === 'SPOT' ? 'contado inmediato' : '24hs',
    }),
    event: Events.MEP.CSAT_COMPRAR_MEP,
    other: { name: 'DolarMepStack', params: { screen: 'DolarMepMainScreen' } },
  });
}

/** Takes a purchase from the typed amount to its result. The order is sent with the price shown on the confirmation. */
export function useConfirmBuyScreen({
  check,
  account,
  destinationAccount,
  term,
  dollarMEPAutomaticAccreditation,
}: Props) {
  const navigation = useNavigation<DolarMepNavigation<'DolarMepBuyScreen'>>();
  const { checkFlowStatusAndExecute, flowStatusLoading } = use(FlowStatusContext);
  const { loading: isAsking, waitFor } = useLoading();
  const currency = destinationAccount?.currency ?? 'USD';

  function showRefusal() {
    showErrorSheet({
      didi: 'yellowWarning',
      title: getText('dolarMep.nseErrorTitle'),
      subtitle: getText('dolarMep.nseErrorSubtitle'),
      buttonText: getText('ok'),
      onPressButton: () => navigation.navigate('DolarMepMainScreen'),
      showGreyHeader: false,
    });
  }

  function confirm(pesos: number, rate: number) {
    const dollars = roundAmount(pesos / rate);
    const send = purchaseSender();
    navigation.navigate('ConfirmScreen', {
      dataScreen: {
        isMep: true,
        header: <MepRateHeader importToCredit={dollars} symbol={currency} rate={rate} />,
        footer: (
          <MepBuyConfirmFooter
            originAmount={pesos}
            destinationAmount={dollars}
            currency={currency}
            dollarMEPAutomaticAccreditation={dollarMEPAutomaticAccreditation}
            term={term}
          />
        ),
        termSwitch: true,
        checkboxText: getText('okDDJJ'),
        ...bankOperation({
          send: (tokenValidate) => send({ tokenValidate, debitAmount: pesos, rate, term }),
          isWanted: send.isWanted,
          onRefused: showRefusal,
          onAccepted() {
            track(term, pesos, rate);
            showDone(term, dollars);
          },
        }),
      },
    });
  }

  /** Opens the confirmation with the current price. If that makes the purchase impossible, the page says why. */
  async function goOn(asked: Promise<{ price: number }>, typed: keyof Conversion, amount: number) {
    // Without an account in dollars, the bought ones would never arrive.
    if (!account || !destinationAccount) return showGenericError();
    const { price } = await whileHere(waitFor(asked));
    if (!(price > 0)) return showGenericError();
    navigation.setParams({ purchasePrice: price });
    const { origin, destination } = convertAmount(typed, amount, 1 / price);
    if (!check(origin, destination)) confirm(roundAmount(origin), price);
  }

  return {
    loading: isAsking || flowStatusLoading,
    goConfirmScreen(pesos: number, dollars: number, typed: keyof Conversion) {
      const asked = askPrice[term](); // together with the market's switch, so that customers wait only once
      asked.catch(noop); // told only if the market is open
      return checkFlowStatusAndExecute(
        FlowTypes.DOLAR_MEP_BUY,
        () => void goOn(asked, typed, typed === 'origin' ? pesos : dollars).catch(showGenericError),
        navigation.goBack,
      );
    },
  };
}
