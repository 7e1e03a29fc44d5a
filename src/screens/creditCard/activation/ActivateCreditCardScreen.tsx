import { useRef } from 'react';

import { getText } from '@/i18n/getText';

import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { LastDigitsPage } from '../LastDigitsPage';
import { activateOnce } from './activateOnce';

/** The left padding balances the space that `letterSpacing` adds after the last digit. */
const large = { minHeight: 88, fontSize: 45, letterSpacing: 25, paddingLeft: 33 };

/** Activates a credit card. The app itself checks the digits first, unless the bank doesn't tell the number yet. */
export function ActivateCreditCardScreen({
  navigation,
  route: { params },
}: CreditCardScreenProps<'ActivateCreditCardScreen'>) {
  const order = useRef<ReturnType<typeof activateOnce>>(undefined);
  const number = params.creditCard.detail.mask?.trim();

  async function activate(digits: string, onWrongDigits: () => void) {
    if (number && !number.endsWith(digits)) return onWrongDigits();
    order.current ??= activateOnce(navigation, { ...params, onWrongDigits });
    await order.current(digits);
  }

  return (
    <LastDigitsPage
      question={getText('credit.enterDigits')}
      mask="____"
      styleDigits={large}
      button={{ label: getText('activate'), testID: 'ActivateCreditCardScreen.buttonActivate' }}
      activate={activate}
      testID="ActivateCreditCardScreen"
    />
  );
}
