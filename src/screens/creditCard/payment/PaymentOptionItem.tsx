import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { AppPicture, TextView, Title, Touchable } from '@/components';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import { GlobalStyles } from '@/theme/GlobalStyles';

type Props = {
  title: string;
  subtitle?: string;
  styleSubtitle?: StyleProp<TextStyle>;
  greenLabel?: string | undefined;
  onClick: () => void;
  disabled?: boolean;
};

/** A way to pay, with its amount or an explanation. */
export function PaymentOptionItem({
  title,
  subtitle,
  styleSubtitle,
  greenLabel,
  onClick,
  disabled = false,
}: Props) {
  const colorOf = (color: string) => (disabled ? Colors.lightGray : color);
  return (
    <Touchable disabled={disabled} onPress={onClick} style={[GlobalStyles.card, styles.option]}>
      <View style={styles.words}>
        <View style={styles.line}>
          <Title color={colorOf(Colors.dodgerBlue)} text={title} />
          {greenLabel && !disabled ? (
            <View style={styles.tag}>
              <TextView medium size={FontSizes.ten} color={Colors.blueGoal} text={greenLabel} />
            </View>
          ) : null}
        </View>
        {subtitle ? (
          <TextView medium color={colorOf(Colors.mineShaft)} text={subtitle} style={styleSubtitle} />
        ) : null}
      </View>
      <AppPicture name="right" size={24} tintColor={colorOf(Colors.mineShaft)} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 76,
    marginTop: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  words: { flex: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  tag: { paddingHorizontal: 8, borderRadius: 8, backgroundColor: Colors.mintyGreen },
});
