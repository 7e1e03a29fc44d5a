import { StyleSheet, View } from 'react-native';

import { BottomModal, Heading, ListItem2 } from '@/components';
import { EnumScheduledTransferType } from '@/constants/EnumScheduledTransferType';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = {
  visible: boolean;
  onClose: () => void;
  setScheduledTransferSelected: (type: EnumScheduledTransferType) => void;
};

/** A sheet that asks how often to repeat a scheduled transfer. */
export function ScheduledTransferTypeModal({ visible, onClose, setScheduledTransferSelected }: Props) {
  function choose(type: EnumScheduledTransferType) {
    setScheduledTransferSelected(type);
    onClose();
  }
  return (
    <BottomModal
      visible={visible}
      onClose={onClose}
      backgroundColor={Colors.veryLightGrey}
      testID="ScheduledTransferTypeModal"
    >
      <View style={styles.content}>
        <Heading align="center" accessibilityRole="header" text={getText('transfers.scheduleTransferTo')} />
        {Object.values(EnumScheduledTransferType).map((type) => (
          <ListItem2
            key={type}
            title={getText(`transfers.scheduleTransfer.${type}`)}
            onPress={() => choose(type)}
            style={styles.type}
          />
        ))}
      </View>
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, padding: 16, paddingTop: 24, paddingBottom: 24 },
  type: { backgroundColor: Colors.white },
});
