import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { AppPicture } from '@/components/drawings/AppPicture';
import { TextView } from '@/components/texts/TextView';
import { useLargeLetters } from '@/components/texts/useLargeLetters';
import { TRACKING_EVENTS_SCREEN } from '@/constants/EnumCards';
import { type AnalyticsEvent, Events } from '@/constants/Events';
import { getText, type TextKey } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import type { CreditCardPromotion } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { headlineOf } from './headlineOf';
import { textForDays } from './textForDays';

const { ACCOUNT_SCREEN, CREDIT_CARD_MAIN_SCREEN } = TRACKING_EVENTS_SCREEN;
const { CARRUSEL_PROMOCIONES_HOME_APP, CARRUSEL_PROMOCIONES_TC } = Events.TARJETA_DE_CREDITO;

const events: Partial<Record<string, AnalyticsEvent>> = {
  [ACCOUNT_SCREEN]: CARRUSEL_PROMOCIONES_HOME_APP,
  [CREDIT_CARD_MAIN_SCREEN]: CARRUSEL_PROMOCIONES_TC,
};

/** The label of each tier's promotions. All others belong to the debit card. */
const tags: Partial<Record<string, { text: TextKey; color: string }>> = {
  STANDARD: { text: 'creditCard.creditGreen', color: Colors.darkGreen },
  GOLD: { text: 'creditCard.creditGold', color: Colors.darkYellow },
  PLATINUM: { text: 'creditCard.creditPlatinum', color: Colors.platinumPurpleLight },
  BLACK: { text: 'creditCard.creditBlack', color: Colors.mineShaft },
};
const debit = { text: 'debit.debitCard', color: Colors.cardBackgroundGray } as const;

function Headline({ titleBanner }: Pick<CreditCardPromotion, 'titleBanner'>) {
  const isNarrow = useWindowDimensions().width <= 395;
  const { kind, large, small } = headlineOf(titleBanner);
  const sizes = {
    percent: [isNarrow ? FontSizes.twenty : FontSizes.fontTitle, FontSizes.ten],
    pair: isNarrow ? [FontSizes.fontMin, FontSizes.ten] : [FontSizes.fontSubTitle, FontSizes.fontMin],
    plain: [FontSizes.ten],
  }[kind];
  const look = { bold: true, align: 'center', color: Colors.darkGreen, maxFontSizeMultiplier: 1.3 } as const;
  return (
    <View style={[styles.pill, kind === 'percent' && styles.line]}>
      <TextView {...look} size={sizes[0]} text={large} />
      {small ? <TextView {...look} size={sizes[1]} text={small} style={styles.small} /> : null}
    </View>
  );
}

/** A card with a promotion. A press opens its details. */
export function CardPromoItem({ content }: { content: CreditCardPromotion }) {
  const { navigate } = useNavigation();
  const { name: route } = useRoute();
  const { width } = useWindowDimensions();
  const isLarge = useLargeLetters();
  const { name, type, banner, titleBanner, descriptionBanner, days } = content;
  const tag = tags[type ?? ''] ?? debit;

  function open() {
    const event = events[route];
    if (event) Analytics.track({ ...event, param: { name } });
    navigate('CreditCardStack', { screen: 'PromoDetail', params: { promo: content } });
  }

  return (
    <Touchable
      onPress={open}
      style={[GlobalStyles.card, styles.item, { width: width / (isLarge ? 1.6 : 2.5) }]}
    >
      <View style={styles.picture}>
        {banner ? <AppPicture cover name={banner as PictureName} width="100%" height="100%" /> : null}
      </View>
      <View style={[styles.tag, { backgroundColor: tag.color }]}>
        <TextView
          semiBold
          size={FontSizes.ten}
          maxFontSizeMultiplier={1.3}
          color={tag === debit ? Colors.black : Colors.white}
          text={getText(tag.text)}
        />
      </View>
      <Headline titleBanner={titleBanner} />
      <View style={styles.words}>
        <TextView align="center" size={FontSizes.ten} color={Colors.mineShaft} text={descriptionBanner} />
        {days ? (
          <TextView align="center" size={FontSizes.ten} color={Colors.mineShaft} text={textForDays(days)} />
        ) : null}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { minHeight: 225, borderRadius: 16 },
  picture: {
    height: 110,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.borderGrey,
    overflow: 'hidden',
  },
  tag: {
    position: 'absolute',
    top: 0,
    left: 0,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderTopLeftRadius: 16,
    borderBottomRightRadius: 8,
  },
  /** Overlaps the picture by half its height. */
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 40,
    marginTop: -20,
    marginHorizontal: 8,
    paddingHorizontal: 8,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  line: { flexDirection: 'row', gap: 4 },
  small: { flexShrink: 1 },
  words: { gap: 4, paddingHorizontal: 8, paddingBottom: 8 },
});
