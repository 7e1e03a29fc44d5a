import { useNavigation } from '@react-navigation/native';
import { use } from 'react';

import { Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import { showInvestmentDone } from '@/navigation/investments/showInvestmentDone';
import { Analytics } from '@/services/Analytics';
import { FlowStatusContext } from '@/services/flowStatus/FlowStatusContext';
import { ServiceError } from '@/services/http/ServiceError';
import { showTokenError } from '@/store/showTokenError';
import { roundAmount } from '@/utils/roundAmount';

import type { DolarMepNavigation } from '../DolarMepStackParams';
import { showTradingError } from '../showTradingError';
import { MepRateHeader } from './MepRateHeader';
import { MepSellConfirmFooter } from './MepSellConfirmFooter';
import { saleSender } from './tradeSender';

const marketClosed = () => ({
  title: getText('dolarMep.sellingErrors.MARKET_UNAVAILABLE.title'),
  subtitle: getText('dolarMep.sellingErrors.MARKET_UNAVAILABLE.subtitle'),
});

function showDone(pesos: number) {
  showInvestmentDone({
    earnsKick: true,
    title: getText('dolarMep.doneScreen.sell.title'),
    subtitle: getText('dolarMep.doneScreen.sell.subtitle'),
    amount: pesos,
    amountSign: '$',
    footerTitle: getText('dolarMep.doneScreen.sell.footerTitle'),
    footerSubtitle: getText('dolarMep.doneScreen.sell.footerSubtitle'),
    event: Events.MEP.CSAT_VENDER_MEP,
    other: { name: 'DolarMepStack', params: { screen: 'DolarMepMainScreen' } },
  });
}

/** Takes a sale from the typed amount to its result, at the price of the moment when the screen was opened. */
export function useConfirmSellScreen({ sellPrice }: { sellPrice: number }) {
  const navigation = useNavigation<DolarMepNavigation<'DolarMepSellScreen'>>();
  const { checkFlowStatusAndExecute, flowStatusLoading } = use(FlowStatusContext);

  function showRefusal(error: unknown) {
    Analytics.track(Events.MEP.FAIL_SELL_MEP);
    const { code } = ServiceError.from(error);
    showTradingError(navigation, code === 'MARKET_UNAVAILABLE' ? marketClosed() : undefined);
  }

  function confirm(dollars: number) {
    const pesos = roundAmount(dollars * sellPrice);
    const send = saleSender();
    navigation.navigate('ConfirmScreen', {
      dataScreen: {
        isMep: true,
        header: <MepRateHeader importToCredit={pesos} symbol="$" rate={sellPrice} />,
        footer: <MepSellConfirmFooter dollars={dollars} pesos={pesos} />,
        termSwitch: true,
        checkboxText: getText('okDDJJ'),
        ...bankOperation({
          send(secondFactor) {
            Analytics.track({
              ...Events.MEP.ACTION_SELL_MEP,
              param: { amountDollars: dollars, amountArs: pesos, exchangeRate: sellPrice },
            });
            return send({ secondFactor, dollars, pesos, rate: sellPrice });
          },
          isWanted: send.isWanted,
          onRefused: showRefusal,
          onWrongCode() {
            Analytics.track(Events.MEP.FAIL_SELL_MEP);
            showTokenError();
          },
          onAccepted() {
            Analytics.track(Events.MEP.ACCION_VENDER_MEP);
            showDone(pesos);
          },
        }),
      },
    });
  }

  return {
    loading: flowStatusLoading,
    goConfirmScreen(dollars: number) {
      Analytics.track(Events.MEP.SELL_ALLIN_MEP);
      return checkFlowStatusAndExecute(FlowTypes.DOLAR_MEP_SALE, () => confirm(dollars), navigation.goBack);
    },
  };
}
