import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, SecondLine, TextView, Touchable } from '@/components';
import { Colors } from '@/theme/Colors';
import { GlobalStyles } from '@/theme/GlobalStyles';

type Props = { title: string; amount?: string; text: string | undefined; onPress: () => void };

/** A card for one of the ways to pay a service. */
export const PaymentChoice = ({ title, amount, text, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.card}>
    <View style={styles.texts}>
      <BodyText bold text={title} />
      {amount ? <TextView bold color={Colors.greenGoal2} text={amount} /> : null}
      {text ? <SecondLine text={text} /> : null}
    </View>
    <AppPicture name="right" tintColor={Colors.mineShaft} />
  </Touchable>
);

const styles = StyleSheet.create({
  card: { ...GlobalStyles.card, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  texts: { flex: 1, gap: 4 },
});
