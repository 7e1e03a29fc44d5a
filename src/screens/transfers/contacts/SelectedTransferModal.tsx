import { StyleSheet, View } from 'react-native';

import { BottomModal, Heading, ListItem2, Zivu } from '@/components';
import { getText } from '@/i18n/getText';
import { Colors } from '@/theme/Colors';

type Props = {
  show: boolean;
  onClose: () => void;
  onPressTransfer: () => void;
  onPressScheduledTransfer: () => void;
};

/** A sheet that asks whether to transfer now or on a later day. */
export function SelectedTransferModal({ show, onClose, onPressTransfer, onPressScheduledTransfer }: Props) {
  const options = [
    { didi: 'more' as const, title: getText('transfers.options.transferNow'), onPress: onPressTransfer },
    {
      didi: 'clock' as const,
      title: getText('transfers.options.scheduleTransfer'),
      onPress: onPressScheduledTransfer,
    },
  ];
  return (
    <BottomModal showGreyHeader visible={show} onClose={onClose} testID="SelectedTransferModal">
      <Heading
        accessibilityRole="header"
        text={getText('transfers.options.whatDoYouWant')}
        style={styles.title}
      />
      {options.map(({ didi, title, onPress }) => (
        <ListItem2
          key={title}
          title={title}
          onPress={onPress}
          left={
            <View style={styles.tile}>
              <Zivu name={didi} size={22} stroke={Colors.white} />
            </View>
          }
          style={styles.option}
        />
      ))}
      <View style={styles.end} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 16, paddingBottom: 8 },
  option: { minHeight: 56 },
  tile: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.dodgerBlue,
  },
  end: { height: 24 },
});
