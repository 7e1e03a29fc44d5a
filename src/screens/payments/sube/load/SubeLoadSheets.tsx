import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { isArsCurrencyCode } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { Analytics } from '@/services/Analytics';
import type { SubeCard } from '@/services/SubeService.types';
import { useStore } from '@/store/useStore';

import type { SubeNavigation } from '../SubeStackParams';
import { SubeAmountSheet } from './SubeAmountSheet';
import { SubeChargeSheet } from './SubeChargeSheet';
import { showSubeDone } from './showSubeDone';
import { showSubeError } from './showSubeError';
import { type SubeOrder, subeSender } from './subeSender';

type Props = {
  visible: boolean;
  card: SubeCard;
  /** It is saved with its first load. */
  isNew?: boolean;
  onClose: () => void;
  onLoading: (isLoading: boolean) => void;
};

/** Loads a card: how much first, then from which account. */
export function SubeLoadSheets({ visible, card, isNew = false, onClose, onLoading }: Props) {
  const navigation = useNavigation<SubeNavigation>();
  const account = useStore(({ app }) => app.accounts.find(({ currency }) => isArsCurrencyCode(currency)));
  const [amount, setAmount] = useState(0);
  const [step, setStep] = useState<'amount' | 'between' | 'account'>('amount');
  const [order, setOrder] = useState<(order: SubeOrder) => Promise<void>>();

  function choose(value: number) {
    setAmount(value);
    setStep('between');
    const image = isNew ? 'didi_tarjeta' : 'didi_tarjeta2';
    const next = orderOnce({
      send: subeSender({ isNew }), // it begins by looking at the loads so far
      onRefused: showSubeError,
      onAccepted: (made, paid) => showSubeDone(navigation, { ...made, ...paid, image }),
      adviceWhenLost: getText('lostAnswer.lookIn', { place: 'SUBE' }),
    });
    setOrder(() => next);
  }
  async function pay() {
    if (!account || !order) return;
    onClose();
    onLoading(true);
    Analytics.track(Events.SUBE.ACCION_CARGAR_SUBE);
    await order({ card, amount, account });
    onLoading(false);
  }

  return (
    <>
      <SubeAmountSheet
        visible={visible && step === 'amount'}
        onClose={onClose}
        onGone={() => step === 'between' && setStep('account')}
        selectAmount={choose}
      />
      <SubeChargeSheet
        visible={visible && step === 'account'}
        onClose={onClose}
        onGone={() => setStep('amount')}
        amount={amount}
        card={card}
        account={account}
        payHandler={() => void pay()}
      />
    </>
  );
}
