import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { Zivu } from '@/components/drawings/Zivu';
import { BodyText } from '@/components/texts/BodyText';
import { SecondLine } from '@/components/texts/SecondLine';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { currentDay } from '@/utils/bankToday';
import { calendarDay } from '@/utils/calendarDay';
import Formatter from '@/utils/Formatter';
import { capitalizeWords } from '@/utils/texts';

import { CalendarDay } from './CalendarDay';
import { dayKeys } from './dayKeys';
import { stepDay } from './stepDay';
import { weeksOf } from './weeksOf';

type Props = {
  /** The chosen day, "2025-03-10". */
  day?: string | undefined;
  onChoose: (day: string) => void;
  /** The first day that can be chosen, in the same format. */
  minDate?: string | undefined;
  style?: StyleProp<ViewStyle>;
  testID?: string | undefined;
};

const weekdays = [1, 2, 3, 4, 5, 6, 0] as const;

/**
 * A calendar to choose a day, in the bank's time zone. Today is disabled: customers choose future days for transfers,
 * or past ones for documents.
 */
export function MonthCalendar({ day = '', onChoose, minDate = '', style, testID = 'MonthCalendar' }: Props) {
  const today = currentDay();
  const [shown, setShown] = useState(() => (day > minDate ? day : minDate) || today);
  const [focused, setFocused] = useState<string>();
  const month = calendarDay(shown);

  const isOff = (date: string) => date === today || date < minDate;
  const weeks = weeksOf(month);
  const days = weeks.flat().filter((date) => date !== undefined);
  const stop =
    [focused, day].find((date) => date && days.includes(date)) ?? days.find((date) => !isOff(date));

  function turn(months: number) {
    setFocused(undefined);
    setShown(month.startOf('month').add(months, 'month').format('YYYY-MM-DD'));
  }
  function moveByKey(key: string) {
    const next = stop && stepDay(stop, key);
    if (!next) return false;
    const reached = next < minDate ? minDate : next;
    setFocused(reached);
    setShown(reached);
    return true;
  }
  const renderTurn = (months: -1 | 1, disabled: boolean) => (
    <Touchable
      accessibilityLabel={getText(months < 0 ? 'calendar.previousMonth' : 'calendar.nextMonth')}
      disabled={disabled}
      onPress={() => turn(months)}
      style={styles.turn}
    >
      <Zivu
        name={months < 0 ? 'chevron-left' : 'chevron-right'}
        size={24}
        color={disabled ? Colors.grayAlto : Colors.dodgerBlue}
      />
    </Touchable>
  );

  return (
    <View style={style} testID={testID}>
      <View style={styles.row}>
        {renderTurn(-1, month.startOf('month').format('YYYY-MM-DD') <= minDate)}
        <BodyText
          bold
          align="center"
          accessibilityLiveRegion="polite"
          text={capitalizeWords(Formatter.dateMonthYear(month))}
          style={styles.month}
        />
        {renderTurn(1, false)}
      </View>
      <View aria-hidden style={styles.row}>
        {weekdays.map((weekday) => (
          <SecondLine
            key={weekday}
            align="center"
            text={getText(`calendar.weekdays.${weekday}`)}
            style={styles.weekday}
          />
        ))}
      </View>
      <View {...dayKeys(moveByKey)}>
        {weeks.map((week, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a week is identified by its position
          <View key={index} style={[styles.row, styles.week]}>
            {week.map((date, place) =>
              date ? (
                <CalendarDay
                  key={date}
                  day={date}
                  chosen={date === day}
                  disabled={isOff(date)}
                  isStop={date === stop}
                  takesFocus={date === focused}
                  onPress={() => onChoose(date)}
                />
              ) : (
                <View key={weekdays[place]} style={styles.weekday} />
              ),
            )}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  week: { minHeight: 44 },
  month: { flex: 1 },
  turn: { width: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  weekday: { width: `${100 / 7}%` },
});
