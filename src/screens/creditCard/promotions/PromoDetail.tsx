import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppPicture, BodyText, ContainerParent, Heading, ListItem2, SecondLine } from '@/components';
import { textForDays } from '@/components/promotions/textForDays';
import { getText } from '@/i18n/getText';
import type { CreditCardPromotion, PromotionSegment } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { openExternalUrl } from '@/utils/openExternalUrl';

import type { RequestScreenProps } from '../RequestCreditCardStackParams';
import { PromotionLegalText } from './PromotionLegalText';
import { SegmentSelector } from './SegmentSelector';
import { segments } from './segments';

/** Returns all tiers that have the promotion. */
const segmentsWith = ({ id }: CreditCardPromotion, groups: readonly PromotionSegment[]) =>
  segments.filter(({ type }) =>
    groups.some((group) => group.type === type && group.promotions.some((each) => `${each.id}` === `${id}`)),
  );

/** Everything about one promotion: what it gives, when, where, and its small print. */
export function PromoDetail({ route }: RequestScreenProps<'PromoDetail'>) {
  const { promo, promos = [], isDebit = false } = route.params;
  const { banner, name, title, description, days, legend, adheredPlaces, cftnaText, legalText } = promo;
  const { width } = useWindowDimensions();
  const tiers = isDebit ? [] : segmentsWith(promo, promos);

  return (
    <ContainerParent testID="PromoDetail">
      <ScrollView contentContainerStyle={styles.page}>
        {banner ? (
          <View style={[styles.banner, { height: width * 0.7 }]}>
            <AppPicture cover name={banner as PictureName} width="100%" height="100%" />
          </View>
        ) : null}
        <View style={styles.words}>
          {name ? <BodyText text={name} /> : null}
          <Heading accessibilityRole="header" size={FontSizes.fontBigMedium2} text={title} />
          {description ? <BodyText text={description} /> : null}
        </View>
        <View style={styles.words}>
          {days ? <BodyText medium text={textForDays(days)} /> : null}
          {legend ? <SecondLine text={legend} /> : null}
        </View>
        {tiers.length > 0 ? <SegmentSelector disabled allSegments={tiers} style={styles.tiers} /> : null}
        {adheredPlaces ? (
          <ListItem2
            chevron
            underline
            title={getText('showStores')}
            onPress={() => void openExternalUrl(adheredPlaces)}
          />
        ) : null}
        <View style={styles.words}>
          {cftnaText ? <BodyText medium text={cftnaText} /> : null}
          <PromotionLegalText legal={legalText?.replaceAll('\n', ' ')} />
        </View>
      </ScrollView>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, paddingBottom: 32 },
  banner: {
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
    backgroundColor: Colors.borderGrey,
    overflow: 'hidden',
  },
  words: { gap: 4, paddingHorizontal: 16 },
  tiers: { paddingHorizontal: 16 },
});
