import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BodyText, Heading, MyButton, TextView, Touchable, Zivu } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { AppActions } from '@/store/appSlice';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { CardWidget } from './CardWidget';

const close = () => AppActions.setShowDisabledBlackCardUpgrade({ showDisabledBlackCardUpgrade: false });

/** Offers an upgrade to the highest tier. Once the customer has closed it, it stays hidden. */
export function BlackCardUpgradeWidget({ creditCards }: { creditCards: readonly CreditCardModel[] }) {
  const { navigate } = useNavigation();
  const isShown = useStore(({ app }) => app.showDisabledBlackCardUpgrade);
  if (!isShown) return null;
  function seeCard() {
    Analytics.track(Events.TARJETA_DE_CREDITO.INTENCION_BENEFICIOS_TCREDITO_BLACK);
    const params = { creditCards, showUpgrade: true };
    navigate('RequestCreditCardStack', { screen: 'BenefitsCreditCardScreen', params });
  }
  return (
    <CardWidget dark>
      <View style={styles.head}>
        <View style={styles.chip}>
          <TextView
            medium
            size={FontSizes.fontMin}
            color={Colors.white}
            text={getText('creditCardPaymentModal.newCardAvailable')}
          />
        </View>
        <Touchable accessibilityLabel={getText('close')} hitSlop={10} onPress={close} style={styles.close}>
          <Zivu name="close" size={12} color={Colors.white} />
        </Touchable>
      </View>
      <View>
        <Heading color={Colors.white} text={getText('creditCardPaymentModal.orderedYourBlackCard')} />
        <BodyText
          color={Colors.white}
          text={getText('creditCardPaymentModal.moreBenefitsAndHigherPurchaseLimit')}
        />
      </View>
      <MyButton label={getText('debit.seeCard')} onPressButton={seeCard} />
    </CardWidget>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  chip: { paddingHorizontal: 12, paddingVertical: 4, borderRadius: 12, backgroundColor: Colors.blueText },
  close: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Colors.grayFont,
  },
});
