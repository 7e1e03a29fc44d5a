import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  price: string;
  /** The button's label: buy or sell. */
  action: string;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
};

/** A price on blue, and the button that accepts it. */
export const QuoteActionButton = ({ price, action, onPress, disabled = false, testID }: Props) => (
  <View style={styles.box} testID={testID && `${testID}.container`}>
    <TextView
      bold
      align="center"
      size={FontSizes.twenty}
      maxFontSizeMultiplier={1.5} // two prices side by side: a larger one would break within its digits
      color={Colors.white}
      text={price}
    />
    <MyButton
      label={action}
      accessibilityLabel={`${action}: ${price}`}
      height={30}
      fontSize={FontSizes.fontMin}
      backgroundColor={Colors.whiteTransparent}
      borderColor="#FFFFFF80"
      fullWidth={false}
      disabled={disabled}
      onPressButton={onPress}
      styles={styles.button}
      testID={testID}
    />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  button: { minWidth: 98, marginTop: 5, borderRadius: 15 },
});
