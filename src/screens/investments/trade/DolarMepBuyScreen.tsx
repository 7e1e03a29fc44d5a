import { BorderRadiusCard, CalculatorForm, ContainerParent } from '@/components';
import { CurrenciesISOData } from '@/constants/currencies';
import { usePayingAccount } from '@/services/usePayingAccount';
import SessionStore from '@/store/SessionStore';
import { useAccountIn } from '@/store/useAccountIn';
import { useStore } from '@/store/useStore';
import Formatter from '@/utils/Formatter';

import { useGetAutomaticAccreditationStatus } from '../automatic/useGetAutomaticAccreditationStatus';
import type { DolarMepScreenProps } from '../DolarMepStackParams';
import { checkPurchase } from './checkTrade';
import { MepConversionRow } from './MepConversionRow';
import { useConfirmBuyScreen } from './useConfirmBuyScreen';
import { useFetchMepSettings } from './useFetchMepSettings';

/** Asks how many dollars to buy. */
export function DolarMepBuyScreen({ route }: DolarMepScreenProps<'DolarMepBuyScreen'>) {
  const { purchasePrice, immediate = false } = route.params;
  const { account, balance, spendable } = usePayingAccount('ARS');
  const destinationAccount = useAccountIn('USD');
  const isAutomatic = useStore(({ app }) => app.dollarMEPAutomaticAccreditation);
  useGetAutomaticAccreditationStatus(); // it may have failed to load before
  const { loading: isLoadingSettings, settings } = useFetchMepSettings();
  const check = (pesos: number, dollars: number) =>
    checkPurchase({
      pesos,
      dollars,
      balance: spendable,
      settings,
      dailyLimit: SessionStore.help.dolarMEP?.dailyArsAmountLimit,
    });
  const { goConfirmScreen, loading } = useConfirmBuyScreen({
    check,
    account,
    destinationAccount,
    term: immediate ? 'SPOT' : 'TWENTY_FOUR_HOURS',
    dollarMEPAutomaticAccreditation: isAutomatic,
  });
  const price = Formatter.currencyWithSpace(purchasePrice, 'ARS');

  return (
    <ContainerParent loading={isLoadingSettings || loading} testID="DolarMepBuyScreen">
      <BorderRadiusCard>
        <CalculatorForm
          originAvailableBalance={balance}
          originCurrency={CurrenciesISOData.ARS}
          destinationCurrency={CurrenciesISOData.USD}
          conversionOriginToDestinationFactor={1 / purchasePrice}
          ConversionView={
            <MepConversionRow conversionInfo={`${price} = ${Formatter.currencyWithSpace(1, 'USD')}`} />
          }
          immediate={immediate}
          dollarMEPAutomaticAccreditation={isAutomatic !== false}
          onValidate={check}
          onContinue={goConfirmScreen}
        />
      </BorderRadiusCard>
    </ContainerParent>
  );
}
