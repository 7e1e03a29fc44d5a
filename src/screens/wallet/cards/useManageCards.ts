import { useState } from 'react';

import { ModoService } from '@/services/ModoService';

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
  const [loading, setLoading] = useState(false);
  async function changeCard(row: CardRow): Promise<boolean> {
    setLoading(true);
    const isGood = await change(row, accessToken);
    setLoading(false);
    return isGood;
  }
  return { loading, changeCard };
}
