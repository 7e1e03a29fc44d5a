import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, MyButton, Title } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { cardLooks } from '@/theme/drawings/cardFace';

import { CardWidget } from './CardWidget';
import { VerticalCard } from './VerticalCard';

/** Offers a first credit card. */
export function CreditCardRequestOfferWidget({ creditCards }: { creditCards: readonly CreditCardModel[] }) {
  const { navigate } = useNavigation();
  function seeCard() {
    Analytics.track(Events.TARJETA_DE_CREDITO.INTENCION_BENEFICIOS_TCREDITO);
    const params = { creditCards, showUpgrade: false, firstCard: true };
    navigate('RequestCreditCardStack', { screen: 'BenefitsCreditCardScreen', params });
  }
  return (
    <CardWidget title={getText('debit.requestCredit')} style={styles.box}>
      <View style={styles.card}>
        <BodyText text={getText('debit.payInFee')} style={styles.words} />
        <VerticalCard />
      </View>
      <View style={[styles.card, styles.foot]}>
        <Title color={Colors.white} text={getText('debit.askAndWeWillSendYou')} style={styles.words} />
        <MyButton
          fullWidth={false}
          label={getText('debit.seeCard')}
          onPressButton={seeCard}
          styles={styles.button}
        />
      </View>
    </CardWidget>
  );
}

const styles = StyleSheet.create({
  box: { gap: 0, padding: 0, overflow: 'hidden' },
  card: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  words: { flex: 1 },
  foot: { backgroundColor: cardLooks.green.ground },
  button: { minWidth: 112, marginTop: 0 },
});
