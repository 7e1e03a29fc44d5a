import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { isArsCurrencyCode } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import type { SubeCard } from '@/services/SubeService.types';
import { useStore } from '@/store/useStore';

import type { SubeNavigation } from '../SubeStackParams';
import { SubeAmountSheet } from './SubeAmountSheet';
import { SubeChargeSheet } from './SubeChargeSheet';
import { type SubeDonePicture, showSubeDone } from './showSubeDone';
import { showSubeError } from './showSubeError';
import { subeOrders } from './subeOrders';

type Props = {
  visible: boolean;
  card: SubeCard;
  /** On the page that ends the load. */
  image: SubeDonePicture;
  /** Saves the card first, and says whether it is saved. Without it nothing is loaded. */
  saveCard?: () => Promise<boolean>;
  onClose: () => void;
  onLoading: (isLoading: boolean) => void;
};

/** Loads a card: how much first, then from which account. */
export function SubeLoadSheets({ visible, card, image, saveCard, onClose, onLoading }: Props) {
  const navigation = useNavigation<SubeNavigation>();
  const account = useStore(({ app }) => app.accounts.find(({ currency }) => isArsCurrencyCode(currency)));
  const [amount, setAmount] = useState(0);
  const [step, setStep] = useState<'amount' | 'between' | 'account'>('amount');
  const [orderOf] = useState(() =>
    subeOrders({
      onRefused: showSubeError,
      onAccepted: (made, order) => showSubeDone(navigation, { ...made, ...order, image }),
    }),
  );

  function choose(value: number) {
    setAmount(value);
    setStep('between');
    orderOf(card, value); // it begins by looking at the loads so far
  }
  async function pay() {
    if (!account) return;
    onClose();
    onLoading(true);
    const isSaved = await (saveCard?.() ?? true);
    Analytics.track(Events.SUBE.ACCION_CARGAR_SUBE);
    if (isSaved) await orderOf(card, amount)({ card, amount, account });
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
