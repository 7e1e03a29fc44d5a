import { useNavigation } from '@react-navigation/native';

import { MiniCardImage } from '@/components';
import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import type { DebitCard } from '@/services/DebitCardService.types';
import { useStore } from '@/store/useStore';

import { availableText } from '../debitCard/availableText';
import { CardBalanceInfo } from './CardBalanceInfo';
import { CardTile } from './CardTile';
import type { DebitCards } from './debitCardsOf';

type Props = Pick<DebitCards, 'debitCardWidget' | 'debitCardStatus'> & {
  debitCard: DebitCard;
  isVirtual: boolean;
  disabled?: boolean;
};

/** The debit card's tile on the cards tab, with the balance of its account. */
export function SmallDebitCard({
  debitCard,
  debitCardWidget,
  debitCardStatus,
  isVirtual,
  disabled = false,
}: Props) {
  const { navigate } = useNavigation();
  const account = useStore(({ app }) => app.accounts[0]);

  function open() {
    if (!isVirtual) Analytics.track(Events.ACCION_DEBITO);
    navigate(
      'CreditCardStack',
      isVirtual
        ? { screen: 'VirtualDebitCardScreen', params: { card: debitCard, debitCardWidget, debitCardStatus } }
        : { screen: 'DebitCardScreen', params: { card: debitCard } },
    );
  }
  return (
    <CardTile
      image={<MiniCardImage lastDigits={debitCard.number?.slice(-4) || '****'} />}
      disabled={disabled}
      onPress={open}
      testID="SmallDebitCard.buttonCard"
    >
      <CardBalanceInfo amount={availableText(account)} />
    </CardTile>
  );
}
