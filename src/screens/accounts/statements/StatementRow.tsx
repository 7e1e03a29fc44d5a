import { StyleSheet } from 'react-native';

import { AppPicture, BodyText, Touchable } from '@/components';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';
import { fromDayFirst } from '@/utils/fromDayFirst';

type Props = { date: string; onPress: () => void };

export const StatementRow = ({ date, onPress }: Props) => (
  <Touchable onPress={onPress} style={styles.row}>
    <BodyText medium text={Formatter.date(fromDayFirst(date))} />
    <AppPicture name="download" size={24} tintColor={Colors.dodgerBlue} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.silver,
  },
});
