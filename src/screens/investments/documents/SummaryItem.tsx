import { StyleSheet, View } from 'react-native';

import { AppPicture, BodyText, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

type Props = { date: string; onPress: () => void; testID: string };

/** A month with the button that opens its statement. */
export function SummaryItem({ date, onPress, testID }: Props) {
  const month = capitalizeWords(Formatter.dateOnlyMonth(date));
  return (
    <View style={styles.row} testID={testID}>
      <BodyText style={styles.month} text={month} />
      <Touchable
        accessibilityLabel={getText('dolarMep.spoken.download', { month: Formatter.dateMonthYear(date) })}
        hitSlop={10}
        onPress={onPress}
      >
        <AppPicture name="download" size={24} tintColor={Colors.dodgerBlue} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderGrey,
  },
  month: { flex: 1 },
});
