import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { monthlyPrice } from '@/components/cards/monthlyPrice';
import { BodyText } from '@/components/texts/BodyText';
import { Heading } from '@/components/texts/Heading';
import { getText } from '@/i18n/getText';
import type { BankAmount } from '@/services/CreditCardsService.types';
import { GlobalStyles } from '@/theme/GlobalStyles';
import { noop } from '@/utils/noop';

type Props = {
  /** Price per month. */
  price?: BankAmount;
  /** Shown instead of the price. */
  textLabel?: string;
  description?: string;
  textBtn?: string;
  onPress?: () => void;
  disabledBtn?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The price of a card, and the button to request it. */
export const CreditCardRequestSection = ({
  price,
  textLabel,
  description,
  textBtn = getText('request'),
  onPress = noop,
  disabledBtn = false,
  style,
}: Props) => (
  <View style={[GlobalStyles.card, styles.row, style]}>
    <View style={styles.words}>
      <Heading bold text={textLabel ?? monthlyPrice(price)} />
      {description ? <BodyText text={description} /> : null}
    </View>
    <MyButton
      fullWidth={false}
      label={textBtn}
      disabled={disabledBtn}
      onPressButton={onPress}
      styles={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12, padding: 16 },
  words: { flexGrow: 1, flexBasis: 140 },
  button: { minWidth: 130, marginTop: 0, borderRadius: 20 },
});
