import { BorderRadiusCard, CalculatorForm, ContainerParent } from '@/components';
import { CurrenciesISOData, isArsCurrencyCode, isUsdCurrencyCode } from '@/constants/currencies';
import SessionStore from '@/store/SessionStore';
import { useStore } from '@/store/useStore';
import Formatter from '@/utils/Formatter';

import type { DolarMepScreenProps } from '../DolarMepStackParams';
import { checkPurchase } from './checkTrade';
import { MepConversionRow } from './MepConversionRow';
import { tradeForm } from './tradeForm';
import { useConfirmBuyScreen } from './useConfirmBuyScreen';
import { useFetchMepSettings } from './useFetchMepSettings';

/** How many dollars to buy. */
export function DolarMepBuyScreen({ route }: DolarMepScreenProps<'DolarMepBuyScreen'>) {
  const { purchasePrice, immediate = false } = route.params;
  const accounts = useStore(({ app }) => app.accounts);
  const isAutomatic = useStore(({ app }) => app.dollarMEPAutomaticAccreditation);
  const pesoAccount = accounts.find(({ currency }) => isArsCurrencyCode(currency));
  const { loading: isLoadingSettings, ...settings } = useFetchMepSettings();
  const balance = Number(pesoAccount?.countableBalance ?? 0);
  const check = (pesos: number, dollars: number) =>
    checkPurchase({
      pesos,
      dollars,
      balance,
      settings,
      dailyLimit: SessionStore.help.dolarMEP?.dailyArsAmountLimit,
    });
  const { goConfirmScreen, loading } = useConfirmBuyScreen({
    check,
    account: pesoAccount,
    destinationAccount: accounts.find(({ currency }) => isUsdCurrencyCode(currency)),
    term: immediate ? 'SPOT' : 'TWENTY_FOUR_HOURS',
    dollarMEPAutomaticAccreditation: isAutomatic,
  });
  const price = Formatter.currencyWithSpace(purchasePrice, 'ARS');

  return (
    <ContainerParent loading={isLoadingSettings || loading} testID="DolarMepBuyScreen">
      <BorderRadiusCard customStyle={tradeForm}>
        <CalculatorForm
          originAvailableBalance={balance}
          originCurrency={CurrenciesISOData.ARS}
          destinationCurrency={CurrenciesISOData.USD}
          conversionOriginToDestinationFactor={1 / purchasePrice}
          ConversionView={
            <MepConversionRow conversionInfo={`${price} = ${Formatter.currencyWithSpace(1, 'USD')}`} />
          }
          immediate={immediate}
          dollarMEPAutomaticAccreditation={isAutomatic}
          onValidate={check}
          onContinue={goConfirmScreen}
        />
      </BorderRadiusCard>
    </ContainerParent>
  );
}
