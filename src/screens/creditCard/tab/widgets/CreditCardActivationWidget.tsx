import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, MyButton, Title } from '@/components';
import { Looping } from '@/components/overlays/Looping';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { prefersReducedMotion } from '@/platform/reducedMotion';
import { Analytics } from '@/services/Analytics';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { cardLooks } from '@/theme/drawings/cardFace';

import { CardWidget } from './CardWidget';

const still = { x: 0, y: 0, scale: 1, opacity: 1 };
/** Keyframes for the button: a pulse of 500 ms, then 2.5 seconds without motion. */
const beat = [still, { ...still, scale: 1.08 }, still, ...Array<typeof still>(10).fill(still)];

/** Asks whether the customer's first card has arrived, with a button to activate it. */
export function CreditCardActivationWidget({ creditCard }: { creditCard: CreditCardModel }) {
  const { navigate } = useNavigation();
  function activate() {
    Analytics.track(Events.TARJETA_DE_CREDITO.INTENCION_ACTIVAR_TC);
    const params = { creditCard, isUpgrade: false };
    navigate('CreditCardStack', { screen: 'ActivateCreditCardScreen', params });
  }
  const button = (
    <MyButton fullWidth={false} label={getText('activate')} onPressButton={activate} styles={styles.button} />
  );
  return (
    <CardWidget style={styles.box}>
      <View style={styles.words}>
        <Title color={Colors.white} text={getText('credit.haveYouReceivedYourCard')} />
        <BodyText color={Colors.white} text={getText('credit.activateCardNow')} />
      </View>
      {prefersReducedMotion() ? (
        button
      ) : (
        <Looping moments={beat} duration={3000}>
          {button}
        </Looping>
      )}
    </CardWidget>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 16, backgroundColor: cardLooks.green.ground },
  words: { flex: 1 },
  button: { minWidth: 96, marginTop: 0 },
});
