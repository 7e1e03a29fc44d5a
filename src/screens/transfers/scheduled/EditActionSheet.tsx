import { StyleSheet, View } from 'react-native';

import { MyButton, TextView } from '@/components';
import { BottomSheetModal } from '@/components/modals/BottomSheetModal';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

import { ScheduledTransferEditAction } from './ScheduledTransferEditAction';

type Props = { action: ScheduledTransferEditAction; onConfirm: () => void; onBack: () => void };

/** Asks once more before a scheduled transfer is paused, reactivated or given up. */
export const EditActionSheet = ({ action, onConfirm, onBack }: Props) => (
  <BottomSheetModal show={action !== ScheduledTransferEditAction.NONE} backgroundColor={Colors.white}>
    <View style={styles.content}>
      <TextView
        semiBold
        align="center"
        color={Colors.mineShaft}
        text={getText(`transfers.editScheduleTransfer.title${action}`)}
      />
      <TextView
        align="center"
        size={FontSizes.fontSubTitle}
        color={Colors.mineShaft}
        text={getText(`transfers.editScheduleTransfer.subtitle${action}`)}
      />
      <MyButton
        label={getText(`transfers.editScheduleTransfer.button${action}`) ?? ''}
        onPressButton={onConfirm}
        styles={styles.button}
        testID="EditActionSheet.confirm"
      />
      <MyButton inverted label={getText('back')} onPressButton={onBack} />
    </View>
  </BottomSheetModal>
);

const styles = StyleSheet.create({
  content: { alignSelf: 'stretch', gap: 8, padding: 16, paddingTop: 32, paddingBottom: 24 },
  button: { marginTop: 16 },
});
