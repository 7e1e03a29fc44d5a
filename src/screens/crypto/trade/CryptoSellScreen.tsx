import { useRef } from 'react';

import { BorderRadiusCard, CalculatorForm, ContainerParent } from '@/components';
import { CRYPTO_DIGITS_PRECISION, CurrenciesISOData } from '@/constants/currencies';
import { useFetchCryptoSettingsAndStore } from '@/navigation/crypto/useFetchCryptoSettingsAndStore';
import { CryptoService } from '@/services/CryptoService';
import { ServiceError } from '@/services/http/ServiceError';
import { showErrorSheet } from '@/store/showErrorSheet';
import Formatter from '@/utils/Formatter';
import { roundAmount } from '@/utils/roundAmount';

import type { CryptoScreenProps } from '../CryptoStackParams';
import { useHolding } from '../useHolding';
import { useInvokeService } from '../useInvokeService';
import { CalculatorDisclaimer } from './CalculatorDisclaimer';
import { nearestLimit } from './checkLimits';
import { useConfirmation } from './useConfirmation';
import { validateSaleAmounts } from './validateSaleAmounts';

/** Asks how many coins to sell. */
export function CryptoSellScreen({ route }: CryptoScreenProps<'CryptoSellScreen'>) {
  const { symbol, rate, amount } = route.params;
  const { answer: holding = amount } = useHolding(symbol);
  const { sale: limit } = useFetchCryptoSettingsAndStore();
  const asked = useRef(0);
  const preparation = useInvokeService(CryptoService.prepareSaleOrder, (error) => {
    const isAmount = ServiceError.from(error).status === 422;
    const trade = { pesos: asked.current, limit, minimumText: 'crypto.calculator.minimumSale' } as const;
    showErrorSheet(isAmount ? { subtitle: nearestLimit(trade) } : {});
  });
  const showConfirmation = useConfirmation('SELL', route.params);
  const balance = Number(holding);

  async function prepare(coins: number, pesos: number) {
    asked.current = pesos;
    const order = await preparation.invoke({
      symbol,
      // A holding may have more decimals than an order. Rounded up, all of it would be more than there is.
      amount: Math.min(
        roundAmount(coins, CRYPTO_DIGITS_PRECISION),
        Formatter.round(balance, CRYPTO_DIGITS_PRECISION),
      ),
    });
    if (!order?.id) return;
    const { id, rate: price, cryptoDebitAmount: debitAmount, arsCreditAmount: creditAmount } = order;
    showConfirmation({ id, rate: price, debitAmount, creditAmount });
  }

  return (
    <ContainerParent loading={preparation.loading} testID="CryptoSellScreen">
      <BorderRadiusCard>
        <CalculatorForm
          originAvailableBalance={balance}
          originCurrency={CurrenciesISOData[symbol]}
          destinationCurrency={CurrenciesISOData.ARS}
          conversionOriginToDestinationFactor={Number(rate)}
          ConversionView={<CalculatorDisclaimer />}
          onValidate={(coins, pesos) => validateSaleAmounts(coins, pesos, limit, balance)}
          onContinue={(coins, pesos) => void prepare(coins, pesos)}
        />
      </BorderRadiusCard>
    </ContainerParent>
  );
}
