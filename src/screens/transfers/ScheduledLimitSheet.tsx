import { StyleSheet, View } from 'react-native';

import { MyButton, TextView } from '@/components';
import { BottomSheetModal } from '@/components/modals/BottomSheetModal';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';

type Props = {
  show: boolean;
  onClose: () => void;
  /** Leads to the scheduled transfers, where there is a way. */
  onSeeTransfers?: (() => void) | undefined;
};

/** So many transfers are scheduled that there can't be another one. */
export function ScheduledLimitSheet({ show, onClose, onSeeTransfers }: Props) {
  function acknowledge() {
    Analytics.track(Events.TRANSFERENCIAS.LIMITE_CANTIDAD_TFP);
    onClose();
    onSeeTransfers?.();
  }
  return (
    <BottomSheetModal show={show} backgroundColor={Colors.white}>
      <View style={styles.content}>
        <TextView
          semiBold
          align="center"
          color={Colors.mineShaft}
          text={getText('transfers.limitScheduledTransfer')}
        />
        <TextView
          align="center"
          size={FontSizes.fontSubTitle}
          color={Colors.mineShaft}
          text={getText('transfers.youCanHave3TP')}
        />
        <MyButton
          label={getText(onSeeTransfers ? 'transfers.seeMyTransfers' : 'ok')}
          onPressButton={acknowledge}
          styles={styles.button}
        />
        {onSeeTransfers ? <MyButton inverted label={getText('back')} onPressButton={onClose} /> : null}
      </View>
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  content: { alignSelf: 'stretch', gap: 8, padding: 16, paddingTop: 32, paddingBottom: 24 },
  button: { marginTop: 16 },
});
