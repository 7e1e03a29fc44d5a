import { StyleSheet } from 'react-native';

import { BottomModal, MonthCalendar } from '@/components';

import { firstDay } from './firstDay';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** The day chosen so far, in the form "2025-03-10". */
  daySelected: string;
  setDaySelected: (day: string) => void;
};

/** A sheet to change the day of a scheduled transfer. */
export function ScheduledTransferDateModal({ visible, onClose, daySelected, setDaySelected }: Props) {
  function choose(day: string) {
    setDaySelected(day);
    onClose();
  }
  return (
    <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="ScheduledTransferDateModal">
      <MonthCalendar day={daySelected} onChoose={choose} minDate={firstDay()} style={styles.calendar} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({ calendar: { paddingHorizontal: 16, paddingBottom: 24 } });
