import { StyleSheet, View } from 'react-native';

import { ModalBase } from '@/components/modals/ModalBase';
import { Loader } from '@/components/progress/Loader';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';

/** Covers every screen while `AppActions.showSpinner` says so. */
export function SpinnerModal() {
  const visible = useStore((state) => state.app.spinnerModal.show);
  if (!visible) return null;
  return (
    <ModalBase visible>
      <View style={styles.cover}>
        <Loader visible backgroundColor={Colors.transparent} />
      </View>
    </ModalBase>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.8)' },
});
