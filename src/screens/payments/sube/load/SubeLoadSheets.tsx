import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { useSheets } from '@/components/modals/useSheets';
import { Events } from '@/constants/Events';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { Analytics } from '@/services/Analytics';
import type { SubeCard } from '@/services/SubeService.types';
import { usePayingAccount } from '@/services/usePayingAccount';
import { exceeds } from '@/utils/exceeds';

import type { SubeNavigation } from '../SubeStackParams';
import { SubeAmountSheet } from './SubeAmountSheet';
import { SubeChargeSheet } from './SubeChargeSheet';
import { showSubeDone } from './showSubeDone';
import { showSubeError } from './showSubeError';
import { type SubeOrder, subeSender } from './subeSender';

type Props = {
  /** The page's sheets. `sheets.show('amount')` begins a load. */
  sheets: ReturnType<typeof useSheets<'amount' | 'account'>>;
  card: SubeCard;
  /** Whether the card is new, and gets saved with this first load. */
  isNew?: boolean;
  /** The `waitFor` of the page, which shows its loader until the bank has answered. */
  waitFor: (work: Promise<void>) => unknown;
};

/** The sheets that load a card. They ask for the amount first, and then for the account. */
export function SubeLoadSheets({ sheets, card, isNew = false, waitFor }: Props) {
  const navigation = useNavigation<SubeNavigation>();
  const { account, balance, spendable } = usePayingAccount('ARS');
  const [amount, setAmount] = useState(0);
  const [order, setOrder] = useState<(order: SubeOrder) => Promise<void>>();

  function choose(value: number) {
    setAmount(value);
    sheets.closeThen(() => sheets.show('account'));
    const image = isNew ? 'didi_tarjeta' : 'didi_tarjeta2';
    const next = orderOnce({
      send: subeSender({ isNew }), // fetches the past loads now, to recognise the new one later
      onRefused: showSubeError,
      onAccepted: (made, paid) => showSubeDone(navigation, { ...made, ...paid, image }),
      place: 'SUBE',
    });
    setOrder(() => next);
  }
  function pay() {
    if (!account || !order) return;
    sheets.close();
    Analytics.track(Events.SUBE.ACCION_CARGAR_SUBE);
    void waitFor(order({ card, amount, account }));
  }

  return (
    <>
      <SubeAmountSheet {...sheets.of('amount')} selectAmount={choose} />
      <SubeChargeSheet
        {...sheets.of('account')}
        amount={amount}
        card={card}
        balance={balance}
        isEnough={!exceeds(amount, spendable)}
        payHandler={pay}
      />
    </>
  );
}
