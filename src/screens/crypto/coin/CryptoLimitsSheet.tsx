import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, Notice } from '@/components';
import { getText } from '@/i18n/getText';

type Props = { visible: boolean; onClose: () => void };

/** The bank's limits in its own words. What is left of them stands in the store's `cryptoLimits`. */
export const CryptoLimitsSheet = ({ visible, onClose }: Props) => (
  <BottomModal showGreyHeader visible={visible} onClose={onClose} testID="CryptoLimitsSheet">
    <Notice title={getText('crypto.limitsModal.title')}>
      <View style={styles.list}>
        {getText('crypto.limitsModal.capabilities').map((capability) => (
          <BodyText key={capability} text={capability} />
        ))}
      </View>
    </Notice>
  </BottomModal>
);

const styles = StyleSheet.create({ list: { alignSelf: 'center', gap: 8 } });
