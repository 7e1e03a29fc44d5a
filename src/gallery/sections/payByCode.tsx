import { StyleSheet, View } from 'react-native';

import { App } from '@/app/App';
import { MyButton } from '@/components/buttons/MyButton';
import { navigationRef } from '@/utils/navigationRef';

/** The app, with the way to pay a shop by its code that it doesn't have itself. Log in first. */
export default function Section() {
  return (
    <View style={styles.page}>
      <View style={styles.app}>
        <App />
      </View>
      <MyButton label="Pagar con QR" onPressButton={() => navigationRef.navigate('QRStack')} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, app: { flex: 1 } });
