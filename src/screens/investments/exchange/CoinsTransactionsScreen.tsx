import { useEffect, useLayoutEffect, useState } from 'react';

import { ContainerParent, RetryLink } from '@/components';
import { isArsCurrencyCode } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { FlowTypes } from '@/constants/FlowTypes';
import { getText } from '@/i18n/getText';
import { backFrom } from '@/navigation/backFrom';
import type { GenericStackParams } from '@/navigation/GenericStackParams';
import type { StackScreenProps } from '@/navigation/StackScreen.types';
import { Analytics } from '@/services/Analytics';
import { unlessClosed } from '@/services/flowStatus/unlessClosed';
import { showGenericError } from '@/store/showGenericError';
import { showMessageInfo } from '@/utils/showMessageInfo';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import { askTerms } from './askTerms';
import { checkExchange } from './checkExchange';
import { ExchangeForm } from './ExchangeForm';
import { fromDebit, NO_AMOUNTS } from './exchangeAmounts';
import { exchangeConfirmation } from './exchangeConfirmation';
import { useExchange } from './useExchange';

type Name = 'CoinsTransactionsScreen';

type Props = StackScreenProps<GenericStackParams, Name>;

/** The screen to buy or sell foreign currency at the bank's own price. */
export default function CoinsTransactionsScreen({ navigation, route }: Props) {
  const { account } = route.params ?? {};
  const isSale = account !== undefined && !isArsCurrencyCode(account.currency);
  const title = getText(
    isSale ? 'coinTransactions.sellDolarsTransaction' : 'coinTransactions.buyDolarsTransaction',
  );
  const { deal, loading, askAgain, setTerms } = useExchange(account, backFrom(navigation));
  const [typed, setTyped] = useState({ amounts: NO_AMOUNTS, price: 0 });
  const terms = deal?.terms;
  const amounts =
    terms && terms.price !== typed.price ? fromDebit(typed.amounts.debit, terms) : typed.amounts;
  const { loading: isChecking, waitFor } = useLoading();

  useLayoutEffect(() => navigation.setParams({ title }), [navigation, title]);
  useEffect(() => void Analytics.track(Events.INTENCION_OPERACION_DE_CAMBIO), []);

  /** Opens the confirmation with the latest prices. If they make the exchange impossible, the page says why. */
  async function goOn() {
    if (!deal) return;
    const { origin, destination } = deal;
    const asked = unlessClosed(FlowTypes.COIN_TRANSACTIONS, () => askTerms(origin, destination));
    const { notice, answer: latest } = await whileHere(waitFor(asked));
    if (notice) {
      navigation.goBack();
      return showMessageInfo(notice.body, notice.title);
    }
    const renewed = fromDebit(amounts.debit, latest);
    setTerms(latest);
    if (checkExchange(renewed, latest, Number(origin.countableBalance))) return;
    const exchange = { origin, destination, terms: latest, amounts: renewed };
    const returnHere = () => navigation.popTo('CoinsTransactionsScreen', undefined, { merge: true });
    navigation.navigate('ConfirmScreen', exchangeConfirmation(exchange, title, returnHere));
  }

  return (
    <ContainerParent loading={loading || isChecking} testID="CoinsTransactionsScreen">
      {deal ? (
        <ExchangeForm
          deal={deal}
          amounts={amounts}
          onChange={(change) => setTyped({ amounts: change, price: deal.terms.price })}
          onContinue={() => void goOn().catch(showGenericError)}
        />
      ) : (
        !loading && <RetryLink onPress={askAgain} />
      )}
    </ContainerParent>
  );
}
