import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppPicture, BottomModalMultiple, MyButton, PageTitle } from '@/components';
import { getText } from '@/i18n/getText';

import type { LifeTestKind } from './lifeTests';

type Props = { kind: LifeTestKind; visible: boolean; onClose: () => void };

/** Shows the gesture to make, before the camera looks for it. */
export function LifeTestModal({ kind, visible, onClose }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomModalMultiple
      fullHeight
      visible={visible}
      onClose={onClose}
      showGreyHeader={false}
      style={[styles.page, { paddingBottom: 24 + bottom }]}
      testID="LifeTestModal"
    >
      <View style={styles.gesture}>
        <AppPicture name={kind.image} size={250} />
        <PageTitle text={kind.description} />
      </View>
      <MyButton
        label={getText('ok2')}
        onPressButton={onClose}
        styles={styles.button}
        testID="LifeTestModal.ok"
      />
    </BottomModalMultiple>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'rgba(255, 255, 255, 0.95)' },
  gesture: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 16 },
  button: { marginHorizontal: 16, alignSelf: 'stretch' },
});
