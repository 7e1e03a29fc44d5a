import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, TextView, Title, Touchable } from '@/components';
import { headlineOf } from '@/components/promotions/headlineOf';
import { getText } from '@/i18n/getText';
import type { CreditCardPromotion } from '@/services/CreditCardsService.types';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';

type Props = Pick<CreditCardPromotion, 'name' | 'banner' | 'logo' | 'titleBanner'> & { onPress: () => void };

/** A promotion in a list: the shop's picture, and the discount. */
export function PromotionListItem({ name, banner, logo, titleBanner, onPress }: Props) {
  const { large, small } = headlineOf(titleBanner);
  const picture = banner || logo;
  return (
    <Touchable onPress={onPress} style={[GlobalStyles.card, styles.card]} testID="PromotionListItem">
      <View style={styles.picture}>
        <View style={StyleSheet.absoluteFill}>
          {picture ? (
            <AppPicture
              name={picture as PictureName}
              cover={Boolean(banner)}
              width="100%"
              height="100%"
              accessibilityLabel={name}
            />
          ) : null}
        </View>
      </View>
      <View style={styles.words}>
        <View>
          <TextView bold size={FontSizes.fontTitle} color={Colors.mineShaft} text={large} />
          {small ? <BodyText bold text={small} /> : null}
        </View>
        <Title color={Colors.greenGoal2} text={getText('account.seeMore')} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', minHeight: 130 },
  picture: {
    flex: 1,
    borderTopLeftRadius: 8,
    borderBottomLeftRadius: 8,
    backgroundColor: Colors.borderGrey,
    overflow: 'hidden',
  },
  words: { flex: 1, justifyContent: 'space-between', gap: 8, padding: 16 },
});
