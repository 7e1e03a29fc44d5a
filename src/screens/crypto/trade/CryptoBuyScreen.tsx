import { useState } from 'react';

import { BorderRadiusCard, CalculatorForm, ContainerParent } from '@/components';
import { ARS_DIGITS_PRECISION, CurrenciesISOData } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { useFetchCryptoSettingsAndStore } from '@/navigation/crypto/useFetchCryptoSettingsAndStore';
import { Analytics } from '@/services/Analytics';
import { CryptoService } from '@/services/CryptoService';
import { usePayingAccount } from '@/services/usePayingAccount';
import { roundAmount } from '@/utils/roundAmount';

import type { CryptoScreenProps } from '../CryptoStackParams';
import { useInvokeService } from '../useInvokeService';
import { CalculatorDisclaimer } from './CalculatorDisclaimer';
import { CryptoIdModal } from './CryptoIdModal';
import { useConfirmation } from './useConfirmation';
import { validatePurchaseAmounts } from './validatePurchaseAmounts';

/** Asks how many pesos to spend on a coin. Before the first purchase, the customer has to accept the terms. */
export function CryptoBuyScreen({ navigation, route }: CryptoScreenProps<'CryptoBuyScreen'>) {
  const { symbol, rate } = route.params;
  const { balance, spendable } = usePayingAccount('ARS');
  const { purchase: limit } = useFetchCryptoSettingsAndStore();
  const terms = useInvokeService(CryptoService.hasSignedTerms);
  const preparation = useInvokeService(CryptoService.preparePurchaseOrder);
  const showConfirmation = useConfirmation('BUY', route.params);
  /** The amount of a purchase that needs an ID first. Set while the sheet that says so is open. */
  const [waitingPesos, setWaitingPesos] = useState<number>();

  async function prepare(pesos: number) {
    const order = await preparation.invoke({
      symbol,
      arsAmount: roundAmount(pesos, ARS_DIGITS_PRECISION),
    });
    if (!order?.id) return;
    const { id, rate: price, arsDebitAmount: debitAmount, cryptoCreditAmount: creditAmount } = order;
    showConfirmation({ id, rate: price, debitAmount, creditAmount });
  }

  async function goOn(pesos: number) {
    const hasSigned = await terms.invoke();
    if (hasSigned === undefined) return;
    if (hasSigned) return prepare(pesos);
    setWaitingPesos(pesos);
  }

  function openTerms(pesos: number) {
    setWaitingPesos(undefined);
    Analytics.track(Events.CRYPTO.INTENCION_CREAR_ID_RIPIO);
    navigation.navigate('CryptoTermsAndCondMainScreen', {
      agreedTerms: { RIPIO: false, LUMO: false, RISK: false },
      onContinue: () => prepare(pesos),
    });
  }

  return (
    <ContainerParent loading={terms.loading || preparation.loading} testID="CryptoBuyScreen">
      <BorderRadiusCard>
        <CalculatorForm
          originAvailableBalance={balance}
          originCurrency={CurrenciesISOData.ARS}
          destinationCurrency={CurrenciesISOData[symbol]}
          conversionOriginToDestinationFactor={1 / Number(rate)}
          ConversionView={<CalculatorDisclaimer />}
          onValidate={(pesos) => validatePurchaseAmounts(pesos, limit, spendable)}
          onContinue={(pesos) => void goOn(pesos)}
        />
      </BorderRadiusCard>
      <CryptoIdModal
        visible={waitingPesos !== undefined}
        onCancel={() => setWaitingPesos(undefined)}
        onContinue={() => openTerms(waitingPesos ?? 0)}
      />
    </ContainerParent>
  );
}
