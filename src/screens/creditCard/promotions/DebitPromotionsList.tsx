import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { Events } from '@/constants/Events';
import { Analytics } from '@/services/Analytics';
import type { CreditCardPromotion, PromotionSegment } from '@/services/CreditCardsService.types';
import { END_ROOM } from '@/theme/endRoom';

import type { CreditCardNavigation } from '../CreditCardStackParams';
import { PromotionListItem } from './PromotionListItem';

/** The debit card's promotions. This card has only one tier. */
export function DebitPromotionsList({ debitPromos }: { debitPromos: readonly PromotionSegment[] }) {
  const { navigate } = useNavigation<CreditCardNavigation>();
  const data = debitPromos.find(({ type }) => type === 'STANDARD')?.promotions ?? [];

  function open(promo: CreditCardPromotion) {
    Analytics.track({ ...Events.DEBITO.VER_PROMOS_TD_ITEMS, param: { name: promo.name } });
    navigate('PromoDetail', { promo, promos: debitPromos, isDebit: true });
  }

  return (
    <View style={styles.list}>
      {data.map((promo) => (
        <PromotionListItem key={promo.id} {...promo} onPress={() => open(promo)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: 16, padding: 16, paddingBottom: END_ROOM } });
