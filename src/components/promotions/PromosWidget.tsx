import { StyleSheet, View } from 'react-native';

import { AppPicture } from '@/components/drawings/AppPicture';
import { BodyText } from '@/components/texts/BodyText';
import { LinkText } from '@/components/texts/LinkText';
import { Title } from '@/components/texts/Title';
import type { EnumCreditCardSegment } from '@/constants/EnumCards';
import type { EnumCardTypesAvailables } from '@/constants/EnumCreditCardPaymentStatus';
import { getText } from '@/i18n/getText';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { GlobalStyles } from '@/theme/GlobalStyles';

import { PromoSkeleton } from './PromoSkeleton';
import { usePromosHighlights } from './usePromosHighlights';

type Props = {
  /** Called by the link to all promotions, which the dark style doesn't have. */
  onPress: () => void;
  loadingStatus: boolean;
  showTitle?: boolean;
  /** Whether to use the dark style, for the list of a card's benefits. */
  dark?: boolean;
  segment?: EnumCardTypesAvailables;
  /** Cards whose promotions to show instead of those of the customer's cards. */
  hardCodeCardActive?: readonly { segment: EnumCreditCardSegment }[];
};

const names: Record<EnumCardTypesAvailables, string> = {
  NONE: '',
  GREEN: 'GREEN',
  BLACK: 'ZAFIR',
  GREEN_AND_BLACK: 'ZAFIR',
  GOLD: 'GOLD',
  PLATINUM: 'PLATINUM',
};

/** A box about the discounts of a card, with the pictures of three of them. */
export function PromosWidget({
  onPress,
  loadingStatus,
  showTitle = false,
  dark = false,
  segment = 'NONE',
  hardCodeCardActive,
}: Props) {
  const cardsActive = useStore(({ app }) => app.cardsActive);
  const creditCardsOfferAvailable = useStore(({ app }) => app.creditCardsOfferAvailable);
  const given = hardCodeCardActive?.map((card) => ({ ...card, cardType: 'CREDIT_CARD' as const }));
  const { promosHighlightOnlyImages: promotions = [] } = usePromosHighlights({
    cardsActive: given ?? cardsActive,
    creditCardsOfferAvailable,
  });
  if (loadingStatus) return <PromoSkeleton showTitle style={styles.skeleton} />;

  const ink = dark ? Colors.white : Colors.mineShaft;
  return (
    <View style={styles.column}>
      {showTitle ? <Title accessibilityRole="header" text={getText('promos')} /> : null}
      <View style={[GlobalStyles.card, styles.card, dark && styles.dark]}>
        <View style={styles.words}>
          {dark ? <Title color={ink} text={getText('promos')} /> : null}
          <BodyText
            color={ink}
            text={
              dark
                ? getText('promosWidgetDescriptionDark', { segment: names[segment] })
                : getText('promosWidgetDescription')
            }
          />
          {dark ? null : (
            <LinkText semiBold text={getText('showAll')} onPress={onPress} style={styles.link} />
          )}
        </View>
        <View style={styles.pictures}>
          {promotions.slice(0, 3).map(({ id, banner }, index) => (
            <View key={id} style={[styles.picture, { zIndex: -index }]}>
              {banner ? <AppPicture cover name={banner as PictureName} size={50} /> : null}
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', gap: 8 },
  skeleton: { height: 109, backgroundColor: Colors.cardGrey },
  card: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 109, padding: 16 },
  dark: { backgroundColor: Colors.mineShaft },
  words: { flex: 1, gap: 4 },
  link: { marginVertical: -4, paddingVertical: 12 },
  /** The pictures overlap. The first is on top, at the right; the last needs the space on the left. */
  pictures: { flexDirection: 'row-reverse', paddingLeft: 20 },
  picture: {
    width: 54,
    height: 54,
    marginLeft: -20,
    borderWidth: 2,
    borderRadius: 27,
    borderColor: Colors.white,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
});
