import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RetryLink, Touchable, Zivu } from '@/components';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { PaymentStatusActions } from './PaymentStatusActions';
import { PaymentStatusProgress } from './PaymentStatusProgress';
import { PaymentStatusTitle } from './PaymentStatusTitle';
import type { StatementStatus } from './statementStatus';
import { lookOf } from './statusLooks';

type Props = Omit<StatementStatus, 'postExpiration'> & {
  creditCard: CreditCardModel;
  /** Loads the card again. */
  onRetry: () => void;
};

/** A header that shows and hides what stands under it. */
function CollapsibleStatus({ title, children }: { title: ReactNode; children: ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Touchable hitSlop={4} aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.header}>
        {title}
        <Zivu name={isOpen ? 'chevron-up' : 'chevron-right'} size={24} color={Colors.mineShaft} />
      </Touchable>
      {isOpen ? children : null}
    </>
  );
}

/** The box about the last statement: its payment state, its due date, its amounts and the button for the next step. */
export function PaymentStatusBox({ creditCard, onRetry, ...status }: Props) {
  const { detail, paymentInfo } = creditCard;
  const { paymentStatus, daysToExpiration } = status;
  const look = lookOf(paymentStatus, daysToExpiration);
  const title = <PaymentStatusTitle detail={detail} look={look} />;
  const body = (
    <>
      <PaymentStatusProgress
        paymentStatus={paymentStatus}
        detail={detail}
        daysToExpiration={daysToExpiration}
      />
      <PaymentStatusActions {...status} creditCard={creditCard} />
      {paymentStatus === 'LOADING' && !paymentInfo ? (
        <RetryLink onPress={onRetry} style={styles.retry} />
      ) : null}
    </>
  );
  return (
    <View style={[GlobalStyles.card, styles.box]} testID="PaymentStatusBox">
      {look.folds ? (
        <CollapsibleStatus title={title}>{body}</CollapsibleStatus>
      ) : (
        <>
          {title}
          {body}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 16 },
  retry: { paddingVertical: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
