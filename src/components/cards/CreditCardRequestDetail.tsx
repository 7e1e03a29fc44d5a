import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { TextView } from '@/components/texts/TextView';
import { getText } from '@/i18n/getText';
import type { CreditCardModel } from '@/services/CreditCardsService.types';
import SessionStore from '@/store/SessionStore';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { CreditCardBase } from './CreditCardBase';
import { getFontColor } from './getFontColor';

type Props = { card: Pick<CreditCardModel, 'limit' | 'segment'>; style?: StyleProp<ViewStyle> };

/** A card with its monthly limits and its holder's name. Only older pages use it. */
export function CreditCardRequestDetail({ card: { limit, segment }, style }: Props) {
  const color = getFontColor(segment);
  const { firstName, lastName } = SessionStore.user;
  const labels = [getText('creditCardRequest.monthlyPaymentLimit'), getText('creditCardRequest.limit3')];
  return (
    <CreditCardBase segment={segment} style={style}>
      <View style={styles.words}>
        <View style={styles.limits}>
          {labels.map((label) => (
            <View key={label}>
              <TextView size={FontSizes.fontMin} color={color} text={label} />
              <TextView semiBold color={color} text={Formatter.currency(limit.value, '$', 0)} />
            </View>
          ))}
        </View>
        <TextView medium lines={1} color={color} text={`${firstName} ${lastName}`.toUpperCase()} />
      </View>
    </CreditCardBase>
  );
}

const styles = StyleSheet.create({
  words: { flexGrow: 1, justifyContent: 'space-between', gap: 12, marginRight: 48 },
  /** Leaves room for the logo above. */
  limits: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, marginTop: 40 },
});
