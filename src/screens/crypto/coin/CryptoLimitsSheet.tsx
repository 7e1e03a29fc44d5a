import { StyleSheet, View } from 'react-native';

import { BodyText, BottomModal, Notice } from '@/components';
import { getText } from '@/i18n/getText';

type Props = { visible: boolean; onClose: () => void };

/** The usual trading limits, as a fixed text. What the customer has left of them is in the store's `cryptoLimits`. */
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
