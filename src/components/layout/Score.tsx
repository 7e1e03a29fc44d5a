import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { TextView } from '@/components/texts/TextView';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { noop } from '@/utils/noop';

type Props = {
  /** Label of the button. */
  title: string;
  value?: string | undefined;
  onPress?: (() => void) | undefined;
  disabled?: boolean | undefined;
  testID?: string | undefined;
  style?: StyleProp<ViewStyle>;
};

/** A large white figure with a button below it, for a coloured background. */
export function Score({ title, value, onPress = noop, disabled = false, testID, style }: Props) {
  return (
    <View style={[styles.column, style]} testID={testID && `${testID}.container`}>
      <TextView medium align="center" size={FontSizes.fontBigMedium} color={Colors.white} text={value} />
      <MyButton
        label={title}
        fontColor={Colors.newGreen}
        backgroundColor={Colors.white}
        disabled={disabled}
        onPressButton={onPress}
        testID={testID}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', justifyContent: 'center' } });
