import { StyleSheet, View } from 'react-native';

import { AppPicture, SecondLine } from '@/components';
import { CloseCross } from '@/components/modals/CloseCross';
import { Colors } from '@/theme/Colors';

type Props = { text: string; onClose: () => void };

/** A notice across the page, with a cross to close it. */
export const TransferDisabledBanner = ({ text, onClose }: Props) => (
  <View style={styles.strip} testID="TransferDisabledBanner">
    <View style={StyleSheet.absoluteFill}>
      <AppPicture name="transfer_disabled" width="100%" height="100%" />
    </View>
    <SecondLine medium color={Colors.blueText} text={text} style={styles.text} />
    <CloseCross color={Colors.blueText} onPress={onClose} />
  </View>
);

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 72,
    marginTop: 16,
    marginHorizontal: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 8,
    backgroundColor: Colors.labelBlue,
    overflow: 'hidden',
  },
  text: { flex: 1 },
});
