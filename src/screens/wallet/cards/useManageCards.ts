import { ModoService } from '@/services/ModoService';
import { useLoading } from '@/utils/useLoading';

import type { CardRow } from './cardRows';

const change = ({ active, card_id, card_number, expiration_date }: CardRow, accessToken: string) =>
  (active
    ? ModoService.deleteCard({ accessToken, cardId: card_id })
    : ModoService.createCard({ accessToken, cardNumber: card_number, expirationDate: expiration_date })
  ).then(
    () => true,
    () => false,
  );

/** Links a card, or unlinks one that is linked, and tells whether it went well. */
export function useManageCards(accessToken: string) {
  const { loading, waitFor } = useLoading();
  const changeCard = (row: CardRow) => waitFor(change(row, accessToken));
  return { loading, changeCard };
}
