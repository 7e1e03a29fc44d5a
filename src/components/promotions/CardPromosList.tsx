import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { TextView } from '@/components/texts/TextView';
import { Title } from '@/components/texts/Title';
import { type EnumCreditCardSegment, TRACKING_EVENTS_SCREEN } from '@/constants/EnumCards';
import { type AnalyticsEvent, Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { ActiveCard, CreditCardPromotion } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { CardPromosCarousel } from './CardPromosCarousel';

type Props = {
  /** The customer's cards. The page with all promotions starts with those of the first card. */
  cardActive: readonly (ActiveCard | { segment: EnumCreditCardSegment })[] | null;
  promosHighlightFilteredForSegment: readonly CreditCardPromotion[] | undefined;
};

const { ACCOUNT_SCREEN, CREDIT_CARD_MAIN_SCREEN, DEBIT_CARD_SCREEN, VIRTUAL_DEBIT_CARD_SCREEN } =
  TRACKING_EVENTS_SCREEN;
const { VER_TODAS_PROMOCIONES_HOME_APP, VER_TODAS_PROMOCIONES_TC } = Events.TARJETA_DE_CREDITO;

const events: Partial<Record<string, AnalyticsEvent>> = {
  [ACCOUNT_SCREEN]: VER_TODAS_PROMOCIONES_HOME_APP,
  [CREDIT_CARD_MAIN_SCREEN]: VER_TODAS_PROMOCIONES_TC,
};
const debitScreens: readonly string[] = [DEBIT_CARD_SCREEN, VIRTUAL_DEBIT_CARD_SCREEN];

/** Some promotions of the customer's cards, and a link to all of them. */
export function CardPromosList({ cardActive, promosHighlightFilteredForSegment: promos }: Props) {
  const { navigate } = useNavigation();
  const { name: route } = useRoute();
  if (!promos) return null;

  function showAll() {
    const event = events[route];
    if (event) Analytics.track(event);
    const card = cardActive?.[0];
    navigate('CreditCardStack', {
      screen: 'PromosScreen',
      params: { showTabTC: !debitScreens.includes(route), ...(card && { card }) },
    });
  }

  return (
    <View style={styles.list}>
      <View style={styles.header}>
        <Title accessibilityRole="header" text={getText('promos')} />
        <Touchable
          hitSlop={{ top: 20, right: 12, bottom: 8, left: 12 }}
          onPress={showAll}
          testID="CardPromosList.buttonShowAll"
        >
          <TextView
            semiBold
            size={FontSizes.fontMin}
            color={Colors.newGreen}
            text={`${getText('showAll')} >`}
          />
        </Touchable>
      </View>
      <CardPromosCarousel promos={promos} />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
  },
});
