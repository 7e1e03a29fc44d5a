import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, Heading, MonthCalendar, MyButton } from '@/components';
import { getText } from '@/i18n/getText';

type Props = {
  visible: boolean;
  onClose: () => void;
  day: string | undefined;
  onChoose: (day: string) => void;
};

/** The calendar to pick a day. Closing it in any other way keeps the previous choice. */
export const MepCalendarModal = ({ visible, onClose, day, onChoose }: Props) => (
  <BottomModal visible={visible} onClose={onClose} testID="MepCalendarModal">
    <View style={styles.content}>
      <Heading text={getText('dolarMep.date')} />
      <BodyText text={getText('dolarMep.selectDate')} />
      <MonthCalendar day={day} onChoose={onChoose} />
      <MyButton label={getText('continue')} onPressButton={onClose} />
    </View>
  </BottomModal>
);

const styles = StyleSheet.create({ content: { gap: 8, padding: 16, paddingTop: 24 } });
