import { StyleSheet } from 'react-native';

import { Touchable, Zivu } from '@/components';
import { HeaderTitle } from '@/navigation/HeaderTitle';
import { Colors } from '@/theme/Colors';

type Props = {
  title: string | undefined;
  /** Opens the list of accounts; `undefined` when there is only one. */
  onPress: (() => void) | undefined;
};

/** The selected account, as the title of the header. */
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
