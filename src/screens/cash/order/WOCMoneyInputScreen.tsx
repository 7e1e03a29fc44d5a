import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { AmountQuestion, FieldPage, MyButton, SecondFactorModal } from '@/components';
import type { SecondFactorModalHandle } from '@/components/security/SecondFactorModal';
import { CurrencySymbol } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import type { AnyNavigation } from '@/navigation/resetTo';
import { CashExtractionService } from '@/services/CashExtractionService';
import { usePayingAccount } from '@/services/usePayingAccount';
import Formatter from '@/utils/Formatter';
import { useAnswer } from '@/utils/useAnswer';
import { useLoading } from '@/utils/useLoading';

import { findAmountIssue, usualLimits } from './extractionLimits';
import { type ContactState, extractionSender } from './extractionSender';
import { showExtractionDone } from './showExtractionDone';
import { showExtractionError } from './showExtractionError';
import type { WOCScreenProps } from './WOCStackParams';

const makeOrder = (navigation: AnyNavigation, contact: ContactState) =>
  orderOnce({
    send: extractionSender(contact),
    onRefused: showExtractionError,
    onWrongCode: showExtractionError,
    place: getText('WOC.myExtractions'),
    onAccepted: (_, { amount }) => showExtractionDone(navigation, amount),
  });

/** The page that asks how much cash to order. */
export function WOCMoneyInputScreen({ navigation, route }: WOCScreenProps<'WOCMoneyInputScreen'>) {
  const { beneficiary, saveBeneficiary = false } = route.params;
  const name = `${beneficiary.name} ${beneficiary.lastName}`;
  const { account, balance, spendable } = usePayingAccount('ARS');
  const [amount, setAmount] = useState(0);
  const { loading: processing, waitFor } = useLoading();
  const secondFactor = useRef<SecondFactorModalHandle>(null);
  const order = useRef<ReturnType<typeof makeOrder>>(undefined);
  const contact = useRef({ isSaved: !saveBeneficiary });
  const { answer, loading } = useAnswer({
    about: account?.cbu,
    lasts: true, // a refused order, as after a mistyped code, changes no limit
    ask: async () => account && CashExtractionService.getLimit(account),
  });

  const limits = answer ?? (loading ? undefined : usualLimits);
  const issue = findAmountIssue({ amount, balance: spendable, limits });

  function change(value: number) {
    order.current = undefined; // a new amount makes a new order, not a retry
    setAmount(value);
  }

  async function goOn() {
    Keyboard.dismiss();
    order.current ??= makeOrder(navigation, contact.current);
    const send = order.current;
    if (!account || !(await send.isWanted())) return;
    const token = await secondFactor.current?.getToken();
    if (token !== undefined) await send({ account, contact: beneficiary, amount, secondFactor: token });
  }

  return (
    <>
      <FieldPage
        loading={processing}
        foot={
          <MyButton
            orders
            label={getText('continue')}
            disabled={!account || amount === 0 || issue !== undefined}
            onPressButton={() => void waitFor(goOn())}
            testID="continueExtraction"
          />
        }
        testID="WOCMoneyInputScreen"
      >
        <AmountQuestion
          question={`${getText('WOC.howMuch')}\n${getText('transfers.transferTo', { name })}`}
          note={getText('WOC.amount', { amount: Formatter.currency(balance) })}
          problem={issue}
          precision={0}
          currency={CurrencySymbol.ARS}
          value={amount}
          onChange={change}
          testID="inputExtraction"
        />
      </FieldPage>
      <SecondFactorModal ref={secondFactor} />
    </>
  );
}
