import { useNavigation } from '@react-navigation/native';

import { getText } from '@/i18n/getText';
import { changeOnce } from '@/navigation/confirm/changeOnce';
import { ModoService } from '@/services/ModoService';
import { showErrorSheet } from '@/store/showErrorSheet';
import { useLoading } from '@/utils/useLoading';

import { isLinked } from '../methods/paymentMethodsOf';
import type { CardRow } from './cardRows';

const showRefusal = ({ active }: CardRow) =>
  showErrorSheet({ subtitle: getText(active ? 'modo.cardNotRemoved' : 'modo.cardNotAdded') });

/** Returns a function that links a card to the wallet, or unlinks it if it is linked. */
export function useManageCards(accessToken: string, onChanged: () => unknown) {
  const { isFocused } = useNavigation();
  const { loading, waitFor } = useLoading();

  const change = (row: CardRow) =>
    changeOnce({
      send: ({ active, card_id, card_number, expiration_date }: CardRow) =>
        active
          ? ModoService.deleteCard({ accessToken, cardId: card_id })
          : ModoService.createCard({
              accessToken,
              cardNumber: card_number,
              expirationDate: expiration_date,
            }),
      async isDone({ active, card_number: cardNumber }) {
        const { cards } = await ModoService.getUser();
        return isLinked(cards, { cardNumber }) !== active;
      },
      onRefused: () => isFocused() && showRefusal(row),
      onAccepted: () => void (isFocused() && onChanged()),
      place: getText('modo.linkedCards'),
    })(row);

  return { loading, changeCard: (row: CardRow) => waitFor(change(row)) };
}
