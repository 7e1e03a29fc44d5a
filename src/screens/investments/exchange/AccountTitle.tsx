import { StyleSheet } from 'react-native';

import { Touchable, Zivu } from '@/components';
import { HeaderTitle } from '@/navigation/HeaderTitle';
import { Colors } from '@/theme/Colors';

type Props = {
  title: string | undefined;
  /** There are other accounts to choose from. */
  onPress: (() => void) | undefined;
};

/** The account on show, in the header. */
export const AccountTitle = ({ title, onPress }: Props) =>
  onPress ? (
    <Touchable onPress={onPress} style={styles.choice}>
      <HeaderTitle color={Colors.white} text={title} />
      <Zivu name="chevron-down" size={20} color={Colors.white} />
    </Touchable>
  ) : (
    <HeaderTitle color={Colors.white} text={title} />
  );

const styles = StyleSheet.create({
  choice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 44 },
});
