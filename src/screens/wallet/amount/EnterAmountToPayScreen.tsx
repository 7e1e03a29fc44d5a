import { useState } from 'react';
import { Keyboard } from 'react-native';

import { AmountQuestion, ContainerParent, FieldPage, MyButton } from '@/components';
import { getText } from '@/i18n/getText';
import type { SessionHelp } from '@/store/SessionHelp';
import { useHelp } from '@/store/useHelp';
import { useStore } from '@/store/useStore';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';
import { unbroken } from '@/utils/texts';

import type { ModoScreenProps } from '../ModoStackParams';
import { useGetPayDetails } from './useGetPayDetails';
import { withAmount } from './withAmount';

/** Says why an amount can't be paid, if it can't. Limits that the bank hasn't sent don't apply. */
function outOfRange(amount: number, limits: SessionHelp['modo']): string | undefined {
  const { minLimitPayment = 0, maxLimitPayment = Number.POSITIVE_INFINITY } = limits ?? {};
  if (exceeds(minLimitPayment, amount))
    return `${getText('modo.mustBeGreaterThanOrEqualTo')} ${unbroken(Formatter.currencyWithSpace(minLimitPayment))}`;
  if (exceeds(amount, maxLimitPayment))
    return `${getText('modo.theMaximumForAPaymentIs')} ${unbroken(Formatter.currencyWithSpace(maxLimitPayment))}`;
  return undefined;
}

/** Loads what a QR code asks for, and lets the customer type the amount if the shop hasn't set it. */
export function EnterAmountToPayScreen({ navigation, route }: ModoScreenProps<'EnterAmountToPayScreen'>) {
  const { paymentDetails, choosePayment } = useGetPayDetails(route.params.data, navigation);
  const { modo: limits } = useHelp();
  const account = useStore(({ app }) => app.accounts[0]);
  const [typed, setTyped] = useState<number>();
  if (!paymentDetails) return <ContainerParent loading testID="OBModoScreen" />;

  const amount = typed ?? paymentDetails.total_amount ?? 0;
  const problem = outOfRange(amount, limits);
  const balance =
    account && unbroken(account.symbol + Formatter.currencyWithSpace(account.availableBalance, ''));

  const goOn = () => {
    Keyboard.dismiss();
    choosePayment(withAmount(paymentDetails, amount));
  };
  return (
    <FieldPage
      foot={<MyButton label={getText('continue')} disabled={problem !== undefined} onPressButton={goOn} />}
      testID="OBModoScreen"
    >
      <AmountQuestion
        question={getText('modo.enterTheAmountYouWantToPay')}
        note={`${getText('modo.savingsAccountBalance')}: ${balance ?? ''}`}
        problem={amount > 0 ? problem : undefined}
        withBorder
        value={amount}
        roundNumber={false}
        onChange={setTyped}
        testID="EnterAmountToPayScreen.inputAmount"
      />
    </FieldPage>
  );
}
