import { StyleSheet, View } from 'react-native';

import { MyButton } from '@/components/buttons/MyButton';
import { Zivu } from '@/components/drawings/Zivu';
import { getText } from '@/i18n/getText';
import { hasSettings, openSettings } from '@/platform/open';
import { Colors } from '@/theme/Colors';

import { LoginSheet } from './LoginSheet';

type Props = { visible: boolean; onClose: () => void };

export function NetworkErrorModal({ visible, onClose }: Props) {
  return (
    <LoginSheet
      visible={visible}
      onClose={onClose}
      drawing={
        <View style={styles.circle}>
          <Zivu name="wifi-off" size={24} color={Colors.white} />
        </View>
      }
      title={getText('networkErrorModal.title')}
      text={getText('networkErrorModal.subtitle')}
      testID="NetworkErrorModal"
    >
      <MyButton label={getText('ok')} onPressButton={onClose} />
      {hasSettings ? (
        <MyButton
          inverted
          label={getText('networkErrorModal.goToSettings')}
          onPressButton={() => {
            onClose();
            void openSettings();
          }}
        />
      ) : null}
    </LoginSheet>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: Colors.grapefruit,
  },
});
