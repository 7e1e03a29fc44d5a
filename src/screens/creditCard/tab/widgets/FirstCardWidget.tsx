import { StyleSheet, View } from 'react-native';

import { Title } from '@/components';
import { ActivationBanner } from '@/components/cards/ActivationBanner';
import { getText } from '@/i18n/getText';
import type { CreditCardModel } from '@/services/CreditCardsService.types';

import { CreditCardActivationWidget } from './CreditCardActivationWidget';
import { CreditCardTrackingWidget } from './CreditCardTrackingWidget';

/** The customer's first card: its delivery and activation, then a notice until the bank reports it as active. */
export function FirstCardWidget({ creditCard }: { creditCard: CreditCardModel }) {
  return (
    <View style={styles.column}>
      <Title
        accessibilityRole="header"
        text={getText('creditCardRequest.creditCard')}
        style={styles.margins}
      />
      {creditCard.cachedActivatedCard ? (
        <>
          <CreditCardTrackingWidget
            creditCard={creditCard}
            title={getText('credit.cardIsActive')}
            // The text's own line breaks don't fit the narrow space beside the picture.
            subtitle={getText('credit.purchasesByCard').replace(/\s+/g, ' ')}
          />
          <View style={styles.margins}>
            <ActivationBanner />
          </View>
        </>
      ) : (
        <>
          <CreditCardTrackingWidget
            showButton
            creditCard={creditCard}
            title={getText('credit.cardOnTheWay1')}
            subtitle={getText('credit.cardOnTheWay2')}
          />
          <CreditCardActivationWidget creditCard={creditCard} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 8 }, margins: { marginHorizontal: 24 } });
