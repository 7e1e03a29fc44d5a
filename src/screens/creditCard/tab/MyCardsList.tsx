import { StyleSheet, View } from 'react-native';

import { RetryLink, Title } from '@/components';
import { CanceledCardNotice } from '@/components/cards/CanceledCardNotice';
import { EnumCardStatus, EnumCardTypes, EnumCreditCardStatus } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';

import type { DebitCards } from './debitCardsOf';
import { SmallCreditCard } from './SmallCreditCard';
import { SmallDebitCard } from './SmallDebitCard';
import { CreditCardHistoryCarousel } from './widgets/CreditCardHistoryCarousel';

type Props = DebitCards & { creditCard: CreditCardModel | undefined; onRetry: () => void };

/** The cards that the customer has. */
export function MyCardsList({ debitCardHeader: debitCard, creditCard, onRetry, ...physical }: Props) {
  const isActive = debitCard?.status === EnumCardStatus.ACTIVE;
  const isVirtual = debitCard?.type !== EnumCardTypes.PHYSICAL;
  return (
    <>
      {debitCard ? (
        <View style={styles.section}>
          <Title
            accessibilityRole="header"
            text={getText(isActive && !isVirtual ? 'cardPromos.debitTab' : 'debit.virtualCard')}
            style={styles.title}
          />
          {isActive ? <SmallDebitCard debitCard={debitCard} isVirtual={isVirtual} {...physical} /> : null}
        </View>
      ) : null}
      {!debitCard && physical.debitCardStatus === EnumCardStatus.ERROR_FETCHING ? (
        <View style={styles.section}>
          <Title accessibilityRole="header" text={getText('cardPromos.debitTab')} style={styles.title} />
          <RetryLink onPress={onRetry} />
        </View>
      ) : null}
      {creditCard ? <CreditCardSection creditCard={creditCard} /> : null}
    </>
  );
}

function CreditCardSection({ creditCard }: { creditCard: CreditCardModel }) {
  const { totalsToPay, totalToPay } = creditCard.detail;
  const isCancelled = creditCard.status === EnumCreditCardStatus.INACTIVE;
  const isPaid = totalsToPay.ars.value === 0 && totalsToPay.usd.value === 0;
  return (
    <View style={styles.section}>
      <Title accessibilityRole="header" text={getText('cardPromos.creditTab')} style={styles.title} />
      {isCancelled && isPaid ? (
        <CreditCardHistoryCarousel creditCard={creditCard} />
      ) : (
        <SmallCreditCard creditCard={creditCard} testID={`SmallCreditCard.buttonCard.${creditCard.token}`} />
      )}
      {isCancelled && totalToPay.value > 0 ? (
        <View style={styles.notice}>
          <CanceledCardNotice color={Colors.mineShaft} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  title: { marginHorizontal: 24 },
  /** The notice has a margin of 4 itself; 20 more line it up with the cards. */
  notice: { marginHorizontal: 20 },
});
