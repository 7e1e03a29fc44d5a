import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { TextView } from '@/components/texts/TextView';
import { Title } from '@/components/texts/Title';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { ActivationBanner } from './ActivationBanner';

type Props = {
  creditCard: CreditCardModel;
  /** Whether to use the dark style, for the credit card tab. */
  styleHome?: boolean;
};

/** Offers to activate a credit card. Afterwards, says that it is activated, until the bank's own status says so. */
export function CardActivation({ creditCard, styleHome = false }: Props) {
  const { navigate } = useNavigation();
  const first = useStore(({ app }) => app.creditCards?.[0]);
  if (creditCard.cachedActivatedCard) {
    return (
      <View style={styles.done}>
        <ActivationBanner isBlack />
      </View>
    );
  }
  function activate() {
    Analytics.track(Events.TARJETA_DE_CREDITO.INTENCION_ACTIVAR_TC);
    const params = { creditCard, isUpgrade: creditCard.token !== first?.token };
    navigate('CreditCardStack', { screen: 'ActivateCreditCardScreen', params });
  }
  const color = styleHome ? Colors.white : Colors.mineShaft;
  return (
    <View style={[styles.room, styleHome && styles.home]}>
      <View style={[GlobalStyles.card, styles.box, styleHome && styles.dark]}>
        <View style={styles.words}>
          <Title color={color} text={getText('upgradeCreditCard.activeCardLabel')} />
          <TextView size={FontSizes.fontMin} color={color} text={getText('upgradeCreditCard.activeCard')} />
        </View>
        <MyButton
          fullWidth={false}
          label={getText('activate')}
          onPressButton={activate}
          styles={styles.button}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  done: { alignSelf: 'stretch', marginTop: 10 },
  room: { alignSelf: 'stretch', marginVertical: 8 },
  home: { marginVertical: 0, marginHorizontal: 20, marginBottom: 20 },
  box: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  dark: { backgroundColor: Colors.mineShaft },
  words: { flex: 1 },
  button: { minWidth: 96, marginTop: 0 },
});
