import { StyleSheet, View } from 'react-native';

import { AppPicture, SecondLine, Title, Touchable } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { useCreditCardOffer } from '@/navigation/cards/useCreditCardOffer';
import { Analytics } from '@/services/Analytics';
import type { BannerCreditCardOffer } from '@/store/BannerCreditCardOffer';
import { GlobalStyles } from '@/theme/GlobalStyles';

const { CLICK_NOTIFICACION_OFERTA_TC_BLACK, CLICK_NOTIFICACION_OFERTA_TC_GREEN } = Events.TARJETA_DE_CREDITO;

/** The credit card that the bank offers. */
export function CardOfferNotification({ offer }: { offer: BannerCreditCardOffer }) {
  const { callOnboardingCreditCard } = useCreditCardOffer();
  const { hasBlackOffer, typeRequest } = offer;

  function open() {
    Analytics.track(hasBlackOffer ? CLICK_NOTIFICACION_OFERTA_TC_BLACK : CLICK_NOTIFICACION_OFERTA_TC_GREEN);
    void callOnboardingCreditCard(typeRequest);
  }

  return (
    <Touchable onPress={open} style={[GlobalStyles.card, styles.card]} testID="CardOfferNotification">
      <View style={styles.words}>
        <Title text={getText('debit.requestCredit')} />
        <SecondLine text={getText('debit.payInFee')} />
      </View>
      <AppPicture
        name={hasBlackOffer ? 'TC-vertical-green-black' : 'TC-vertical-green'}
        width={60}
        height={90}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 109,
    margin: 16,
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  words: { flex: 1, gap: 4 },
});
