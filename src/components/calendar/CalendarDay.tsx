import { type ComponentRef, useEffect, useRef } from 'react';
import { StyleSheet, type View } from 'react-native';

import { Pressable } from '@/components/buttons/Pressable';
import { switchedOn } from '@/components/buttons/switchedOn';
import { BodyText } from '@/components/texts/BodyText';
import { Colors } from '@/theme/Colors';
import { calendarDay } from '@/utils/calendarDay';

type Props = {
  /** "2025-03-10" */
  day: string;
  chosen: boolean;
  disabled: boolean;
  /** Whether the tab key stops here, which it does at one day of the month. */
  isStop: boolean;
  /** Whether the keyboard has just moved to this day. */
  takesFocus: boolean;
  onPress: () => void;
};

export function CalendarDay({ day, chosen, disabled, isStop, takesFocus, onPress }: Props) {
  const cell = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    if (takesFocus) cell.current?.focus();
  }, [takesFocus]);

  const date = calendarDay(day);
  return (
    <Pressable
      ref={cell}
      accessibilityRole="button"
      accessibilityLabel={date.format('dddd D [de] MMMM')}
      {...switchedOn(chosen)}
      disabled={disabled}
      tabIndex={isStop ? 0 : -1}
      onPress={onPress}
      style={({ pressed }) => [styles.day, chosen && styles.chosen, pressed && styles.pressed]}
      testID={`MonthCalendar.${day}`}
    >
      <BodyText
        bold={chosen}
        align="center"
        color={(disabled && Colors.grayAlto) || (chosen ? Colors.dodgerBlue : Colors.mineShaft)}
        text={date.date()}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  day: {
    width: `${100 / 7}%`,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Colors.transparent,
  },
  chosen: { borderColor: Colors.dodgerBlue },
  pressed: { backgroundColor: Colors.inputBackgroundGray },
});
