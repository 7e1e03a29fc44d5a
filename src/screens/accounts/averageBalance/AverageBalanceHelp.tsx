import { Touchable, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

/** The question mark that opens the explanation of the average balance. */
export const AverageBalanceHelp = ({ navigate }: { navigate: () => void }) => (
  <Touchable accessibilityLabel={getText('spoken.help')} hitSlop={11} onPress={navigate} testID="help">
    <Zivu name="help" size={22} color={Colors.white} />
  </Touchable>
);
