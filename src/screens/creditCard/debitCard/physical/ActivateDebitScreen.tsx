import { useRef } from 'react';

import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { useStore } from '@/store/useStore';

import type { CreditCardScreenProps } from '../../CreditCardStackParams';
import { LastDigitsPage } from '../../LastDigitsPage';
import { activateDebitOnce } from './activateDebitOnce';

/** Activates a plastic debit card. The bank checks the last digits that the customer types. */
export function ActivateDebitScreen({ navigation, route }: CreditCardScreenProps<'ActivateDebitScreen'>) {
  const account = useStore(({ app }) => app.accounts[0]?.account) ?? '';
  const order = useRef<ReturnType<typeof activateDebitOnce>>(undefined);

  async function activate(digits: string, onWrongDigits: () => void) {
    Analytics.track(Events.DEBITO.ACCION_ACTIVAR_DEBITO);
    order.current ??= activateDebitOnce(navigation, { account, card: route.params.debitCard, onWrongDigits });
    await order.current(digits);
  }

  return (
    <LastDigitsPage
      question={getText('debit.enterDigits')}
      mask="----"
      button={{ label: getText('confirm'), testID: 'ActivateDebitScreen.buttonConfirm' }}
      activate={activate}
      testID="ActivateDebitScreen"
    />
  );
}
