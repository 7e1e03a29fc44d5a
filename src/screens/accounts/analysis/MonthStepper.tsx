import { StyleSheet, View } from 'react-native';

import { Title, Touchable } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

import { currentMonth, monthAfter } from './months';

type Props = { month: string; onChange: (month: string) => void };

/** Two arrows to choose the month: any past one, up to the current one. */
export function MonthStepper({ month, onChange }: Props) {
  const isCurrent = month >= currentMonth();
  return (
    <View style={styles.pill}>
      <Touchable
        accessibilityLabel={getText('adi.previousMonth')}
        onPress={() => onChange(monthAfter(month, -1))}
        style={styles.arrow}
        testID="MonthStepper.previous"
      >
        <Title color={Colors.white} text="<" />
      </Touchable>
      <Title
        color={Colors.white}
        align="center"
        accessibilityLiveRegion="polite"
        text={capitalizeWords(Formatter.dateOnlyMonth(month))}
        style={styles.month}
      />
      <Touchable
        accessibilityLabel={getText('adi.nextMonth')}
        disabled={isCurrent}
        onPress={() => onChange(monthAfter(month, 1))}
        style={[styles.arrow, isCurrent && styles.off]}
        testID="MonthStepper.next"
      >
        <Title color={Colors.white} text=">" />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    borderRadius: 22,
    backgroundColor: 'rgba(7, 18, 61, 0.2)',
  },
  arrow: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.4 },
  month: { minWidth: 100 },
});
