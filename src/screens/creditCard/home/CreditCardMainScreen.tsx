import { useState } from 'react';

import { ContainerParent } from '@/components';
import { useStore } from '@/store/useStore';

import { CardsFailure } from '../CardsFailure';
import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { useOwnCards } from '../useOwnCards';
import { CardHome } from './CardHome';

/** The home of the credit card: how much is owed, by when, and what was bought. */
export function CreditCardMainScreen({ route }: CreditCardScreenProps<'CreditCardMainScreen'>) {
  const [card, ...others] = useStore(({ app }) => app.creditCards) ?? [];
  const { answer, loading, hasFailed, askAgain } = useOwnCards();
  // The paused card. Kept for the whole visit: the bank may take a while to report the pause, or replace the card.
  const [pausedToken, setPausedToken] = useState<string>();

  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="CreditCardMainScreen">
      {card && (answer || !hasFailed) ? (
        <CardHome
          cards={[card, ...others]}
          showLimitsOnLoad={Boolean(route.params?.showLimitsOnLoad)}
          hasPausedDebit={pausedToken === card.token}
          onDebitPaused={() => setPausedToken(card.token)}
          onRetry={askAgain}
        />
      ) : (
        <CardsFailure onRetry={askAgain} />
      )}
    </ContainerParent>
  );
}
