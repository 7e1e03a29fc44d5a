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
  // Holds for the whole visit: the bank may take a while to report the pause.
  const [hasPausedDebit, setPausedDebit] = useState(false);

  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="CreditCardMainScreen">
      {card && (answer || !hasFailed) ? (
        <CardHome
          cards={[card, ...others]}
          showLimitsOnLoad={Boolean(route.params?.showLimitsOnLoad)}
          hasPausedDebit={hasPausedDebit}
          onDebitPaused={() => setPausedDebit(true)}
          onRetry={askAgain}
        />
      ) : (
        <CardsFailure onRetry={askAgain} />
      )}
    </ContainerParent>
  );
}
