import { StyleSheet, View, type ViewStyle } from 'react-native';

import { BodyText } from '@/components/texts/BodyText';
import { TextView } from '@/components/texts/TextView';
import type { EnumCreditCardSegment } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import SessionStore from '@/store/SessionStore';
import { useCardOfTier } from '@/store/useCardOfTier';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { NewCreditCardBase } from './NewCreditCardBase';

type Props = {
  segmentCard: EnumCreditCardSegment;
  /** Size of the container, if not the full width. `widthBackgroundImage` is that of the card inside. */
  widthContainer?: ViewStyle;
  widthBackgroundImage?: ViewStyle;
  /** Whether to leave out the limit and the name. */
  empty?: boolean;
};

/** A picture of a tier's card, with the limit that the bank offers the customer, and their name. */
export function CreditCardLimitFace({
  segmentCard,
  widthContainer,
  widthBackgroundImage,
  empty = false,
}: Props) {
  const limit = useCardOfTier(segmentCard)?.limit?.value;
  const { firstName, lastName } = SessionStore.user;
  return (
    <NewCreditCardBase
      segment={segmentCard}
      widthContainer={{ ...styles.room, ...widthContainer }}
      widthBackgroundImage={{ ...styles.card, ...widthBackgroundImage }}
    >
      {empty ? null : (
        <View style={styles.words}>
          <View>
            <TextView
              size={FontSizes.fontMin}
              color={Colors.white}
              text={getText('creditCardRequest.monthlyLimit')}
            />
            <TextView
              semiBold
              lines={1}
              size={FontSizes.fontTitle}
              color={Colors.white}
              maxFontSizeMultiplier={1.3}
              text={Formatter.currency(limit ?? 0, '$', 0)}
            />
          </View>
          <BodyText medium lines={1} color={Colors.white} text={`${firstName} ${lastName}`.toUpperCase()} />
        </View>
      )}
    </NewCreditCardBase>
  );
}

const styles = StyleSheet.create({
  room: { width: '100%' },
  /** The proportions of a bank card, at every width. */
  card: { minHeight: 0, aspectRatio: 1.72 },
  words: { flexGrow: 1, justifyContent: 'space-between', gap: 12, marginRight: 48 },
});
