import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { AppPicture } from '@/components/drawings/AppPicture';
import { BorderRadiusCard } from '@/components/layout/BorderRadiusCard';
import { BodyText } from '@/components/texts/BodyText';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import type { PictureName } from '@/theme/drawings/DrawingName';
import { noop } from '@/utils/noop';

type Props = {
  /** Logo of the card's network. */
  logo?: PictureName;
  title: string;
  retryButton?: boolean;
  retryFunction?: () => void;
};

/** A panel in the shape of a card, in place of one that failed to load. */
export const CreditCardInfo = ({ logo, title, retryButton = false, retryFunction = noop }: Props) => (
  <BorderRadiusCard>
    <View style={styles.panel}>
      <View style={styles.line}>
        <AppPicture name="ic_card_error" size={40} tintColor={Colors.darkGray} />
        <AppPicture name="logo_lumonet" width={58} height={32} tintColor={Colors.newGray} />
      </View>
      <View style={styles.line}>
        <BodyText color={Colors.darkGray} text={title} style={styles.words} />
        {logo ? <AppPicture name={logo} size={32} /> : null}
      </View>
      {retryButton ? (
        <MyButton
          inverted
          fontColor={Colors.dodgerBlue}
          label={getText('creditCardDetails.retry')}
          onPressButton={retryFunction}
        />
      ) : null}
    </View>
  </BorderRadiusCard>
);

const styles = StyleSheet.create({
  panel: { flexGrow: 1, gap: 12, padding: 16, borderRadius: 8, backgroundColor: Colors.borderGrey },
  line: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 12 },
  words: { flex: 1 },
});
