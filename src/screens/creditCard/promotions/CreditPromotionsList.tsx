import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import type { CreditCardPromotion, PromotionSegment } from '@/services/CreditCardsService.types';
import { END_ROOM } from '@/theme/endRoom';

import type { CreditCardNavigation } from '../CreditCardStackParams';
import { PromotionListItem } from './PromotionListItem';
import { SegmentSelector } from './SegmentSelector';
import { type Segment, segments } from './segments';

type Props = { creditPromos: readonly PromotionSegment[]; initialSegment: Segment };

const events = Events.TARJETA_DE_CREDITO;
const eventOf = {
  STANDARD: events.VER_PROMOS_GREEN,
  GOLD: events.VER_PROMOS_GOLD,
  PLATINUM: events.VER_PROMOS_PLATINUM,
  BLACK: events.VER_PROMOS_BLACK,
};

/** The credit card's promotions by tier. `initialSegment` is selected at first. */
export function CreditPromotionsList({ creditPromos, initialSegment }: Props) {
  const { navigate } = useNavigation<CreditCardNavigation>();
  const [tier, setTier] = useState(initialSegment);
  const shown = creditPromos.find(({ type }) => type === tier.type)?.promotions ?? [];

  function select(segment: Segment) {
    Analytics.track(eventOf[segment.type]);
    setTier(segment);
  }
  function open(promo: CreditCardPromotion) {
    Analytics.track({ ...events.VER_PROMOS_TC_ITEMS, param: { name: promo.name } });
    navigate('PromoDetail', { promo, promos: creditPromos, isDebit: false });
  }

  return (
    <View style={styles.list}>
      <SegmentSelector allSegments={segments} selected={tier} onSelect={select} />
      {shown.map((promo) => (
        <PromotionListItem key={promo.id} {...promo} onPress={() => open(promo)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 16, padding: 16, paddingBottom: END_ROOM } });
