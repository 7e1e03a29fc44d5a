import { useState } from 'react';

import { getText } from '@/i18n/getText';
import { whileSpinning } from '@/store/whileSpinning';
import Toast from '@/utils/Toast';

import { pauseOnce } from './pauseOnce';
import { StopDebitModal } from './StopDebitModal';

type Props = { token: string; onPaused: () => void };

/** Pauses the automatic debit of one card, once the customer has confirmed it. Needs the card's token as its `key`. */
export function PauseDebit({ token, onPaused }: Props) {
  const [pause] = useState(() =>
    pauseOnce(token, () => {
      Toast.show(getText('paymentCreditCard.paused'));
      onPaused();
    }),
  );
  return <StopDebitModal onPressStopDebit={() => whileSpinning(pause())} />;
}
