import { BorderRadiusCard, CalculatorForm, ContainerParent } from '@/components';
import { CurrenciesISOData } from '@/constants/currencies';
import { usePayingAccount } from '@/services/usePayingAccount';
import SessionStore from '@/store/SessionStore';
import Formatter from '@/utils/Formatter';
import { roundAmount } from '@/utils/roundAmount';

import type { DolarMepScreenProps } from '../DolarMepStackParams';
import { checkSale } from './checkTrade';
import { MepConversionRow } from './MepConversionRow';
import { useConfirmSellScreen } from './useConfirmSellScreen';
import { useFetchMepSettings } from './useFetchMepSettings';

/** Asks how many dollars to sell. */
export function DolarMepSellScreen({ route }: DolarMepScreenProps<'DolarMepSellScreen'>) {
  const { sellPrice } = route.params;
  const { balance, spendable } = usePayingAccount('USD');
  const { loading: isLoadingSettings, settings } = useFetchMepSettings();
  const { goConfirmScreen, loading } = useConfirmSellScreen({ sellPrice });
  const check = (dollars: number, pesos: number) =>
    checkSale({
      pesos,
      dollars,
      balance: spendable,
      settings,
      dailyLimit: SessionStore.help.dolarMEP?.dailyArsAmountLimit,
    });

  /** Rounds the dollars to cents: to the nearest one, or down if the nearest would exceed a limit. */
  function round(dollars: number) {
    const nearest = roundAmount(dollars);
    return check(nearest, nearest * sellPrice) ? Formatter.round(dollars) : nearest;
  }

  return (
    <ContainerParent loading={isLoadingSettings || loading} testID="DolarMepSellScreen">
      <BorderRadiusCard>
        <CalculatorForm
          isSale
          originAvailableBalance={balance}
          originCurrency={CurrenciesISOData.USD}
          destinationCurrency={CurrenciesISOData.ARS}
          conversionOriginToDestinationFactor={sellPrice}
          ConversionView={
            <MepConversionRow conversionInfo={`${Formatter.currencyWithSpace(sellPrice, 'ARS')} = USD 1`} />
          }
          onValidate={check}
          roundOrigin={round}
          onContinue={(dollars) => void goConfirmScreen(round(dollars))}
        />
      </BorderRadiusCard>
    </ContainerParent>
  );
}
