import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent } from '@/components';
import { ReadingView } from '@/components/lists/ReadingView';
import { useStore } from '@/store/useStore';
import { useLoading } from '@/utils/useLoading';

import type { CreditCardScreenProps } from '../CreditCardStackParams';
import { CreditCardPayAction } from './CreditCardPayAction';
import { PaymentSummary } from './PaymentSummary';
import { useCardWallet } from './useCardWallet';

/** The page where the customer checks and confirms a payment. */
export function PaymentCreditCardPayScreen({ route }: CreditCardScreenProps<'PaymentCreditCardPayScreen'>) {
  const payment = route.params;
  const { card, amounts } = useCardWallet();
  const accounts = useStore(({ app }) => app.accounts) ?? [];
  const { loading, waitFor } = useLoading();
  // Keeps the amount that the customer has read, even if the card is loaded again while the payment is sent.
  const [minimum] = useState(amounts.minimum.value);
  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="PaymentCreditCardPayScreen">
      <BorderRadiusCard>
        <ReadingView contentContainerStyle={styles.page}>
          <PaymentSummary payment={payment} card={card} minimum={minimum} />
        </ReadingView>
        {card ? (
          <CreditCardPayAction
            payment={payment}
            card={card}
            minimum={minimum}
            accounts={accounts}
            waitFor={waitFor}
          />
        ) : null}
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ page: { padding: 16, paddingTop: 8 } });
