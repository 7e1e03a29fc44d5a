import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent } from '@/components';
import { Colors } from '@/theme/Colors';

import type { QRScreenProps } from '../QRStackParams';
import { QRCodeScanner } from './QRCodeScanner';
import { useQRCodeReader } from './useQRCodeReader';
import { useQRFlowStatus } from './useQRFlowStatus';

/** Where a shop's code is held before the camera, which sees nothing while another screen is on top. */
export function QRMainScreen({ navigation }: QRScreenProps<'QRMainScreen'>) {
  const isFocused = useIsFocused();
  const gate = useQRFlowStatus(navigation);
  const { handleBarCodeRead, loading } = useQRCodeReader(navigation);
  const isBusy = gate.loading || loading;
  return (
    <ContainerParent loading={isBusy} backgroundColor={Colors.dodgerBlue} testID="QRMainScreen">
      <BorderRadiusCard customStyle={styles.camera}>
        {gate.enabled && isFocused && !isBusy ? <QRCodeScanner onBarCodeRead={handleBarCodeRead} /> : null}
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ camera: { paddingTop: 0 } });
