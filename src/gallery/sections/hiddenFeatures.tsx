import { StyleSheet, View } from 'react-native';

import { App } from '@/app/App';
import { MyButton } from '@/components/buttons/MyButton';
import { navigationRef } from '@/utils/navigationRef';

/** The app, with buttons that open two features to which none of its screens leads. Log in first. */
export default function Section() {
  return (
    <View style={styles.page}>
      <View style={styles.app}>
        <App />
      </View>
      <View style={styles.ways}>
        <MyButton
          fullWidth={false}
          label="Pagar con QR"
          onPressButton={() => navigationRef.navigate('QRStack')}
        />
        <MyButton
          fullWidth={false}
          label="Pagar servicio"
          onPressButton={() => navigationRef.navigate('PaymentsStack')}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  app: { flex: 1 },
  ways: { flexDirection: 'row', flexWrap: 'wrap' },
});
