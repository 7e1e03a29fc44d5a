import { StyleSheet, View } from 'react-native';

import { RetryLink, Title } from '@/components';
import { CanceledCardNotice } from '@/components/cards/CanceledCardNotice';
import { EnumCardStatus, EnumCardTypes, EnumCreditCardStatus } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';

import { DebitCardFrame } from '../debitCard/offer/DebitCardFrame';
import { DebitShippedWidget } from '../debitCard/offer/DebitShippedWidget';
import { CardPlaceholder } from './CardPlaceholder';
import type { DebitCards } from './debitCardsOf';
import { SmallCreditCard } from './SmallCreditCard';
import { SmallDebitCard } from './SmallDebitCard';
import { CreditCardHistoryCarousel } from './widgets/CreditCardHistoryCarousel';

type Props = {
  creditCard: CreditCardModel | undefined | 'loading';
  debitCards: DebitCards | 'loading';
  /** Loads the debit cards again. */
  onRetry: () => void;
};

/** The cards that the customer has, with a placeholder for those that still load. */
export const MyCardsList = ({ creditCard, debitCards, onRetry }: Props) => (
  <>
    {debitCards === 'loading' ? <CardPlaceholder /> : <DebitCardSection {...debitCards} onRetry={onRetry} />}
    {creditCard === 'loading' ? <CardPlaceholder /> : null}
    {creditCard && creditCard !== 'loading' ? <CreditCardSection creditCard={creditCard} /> : null}
  </>
);

function DebitCardSection({
  debitCardHeader: debitCard,
  onRetry,
  ...physical
}: DebitCards & Pick<Props, 'onRetry'>) {
  const isActive = debitCard?.status === EnumCardStatus.ACTIVE;
  const isVirtual = debitCard?.type !== EnumCardTypes.PHYSICAL;
  const { debitCardWidget: next } = physical;
  // The page of an active virtual card shows the delivery of the plastic one itself.
  const isComing = next?.status === EnumCardStatus.INACTIVE && !(isActive && isVirtual);
  if (debitCard || isComing)
    return (
      <View style={styles.section}>
        <Title
          accessibilityRole="header"
          text={getText(isVirtual && !isComing ? 'debit.virtualCard' : 'cardPromos.debitTab')}
          style={styles.title}
        />
        {debitCard && isActive ? (
          <SmallDebitCard debitCard={debitCard} isVirtual={isVirtual} {...physical} />
        ) : null}
        {isComing ? (
          <View style={styles.coming}>
            <DebitCardFrame>
              <DebitShippedWidget debitCard={next} />
            </DebitCardFrame>
          </View>
        ) : null}
      </View>
    );
  return physical.debitCardStatus === EnumCardStatus.ERROR_FETCHING ? (
    <View style={styles.section}>
      <Title accessibilityRole="header" text={getText('cardPromos.debitTab')} style={styles.title} />
      <RetryLink onPress={onRetry} />
    </View>
  ) : null;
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
  coming: { marginTop: 8, marginHorizontal: 24 },
  /** The notice has a margin of 4 itself; 20 more line it up with the cards. */
  notice: { marginHorizontal: 20 },
});
