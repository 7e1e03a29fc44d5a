import { useState } from 'react';

import { getText } from '@/i18n/getText';

import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { LastDigitsPage } from '../LastDigitsPage';
import { activateOnce } from './activateOnce';

/** The left padding balances the space that `letterSpacing` adds after the last digit. */
const large = { minHeight: 88, fontSize: 45, letterSpacing: 25, paddingLeft: 33 };

/** Activates a credit card. The app itself checks the digits first, and only sends the right ones. */
export function ActivateCreditCardScreen({
  navigation,
  route: { params },
}: CreditCardScreenProps<'ActivateCreditCardScreen'>) {
  const [activate] = useState(() => activateOnce(navigation, params));
  const number = params.creditCard.detail.mask?.trim();
  return (
    <LastDigitsPage
      question={getText('credit.enterDigits')}
      mask="____"
      styleDigits={large}
      button={{ label: getText('activate'), testID: 'ActivateCreditCardScreen.buttonActivate' }}
      activate={async (digits, onWrongDigits) =>
        number?.endsWith(digits) ? activate(digits) : onWrongDigits()
      }
      testID="ActivateCreditCardScreen"
    />
  );
}
