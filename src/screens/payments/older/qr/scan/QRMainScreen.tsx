import { useIsFocused } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent } from '@/components';
import { FlowTypes } from '@/constants/FlowTypes';
import { showErrorScreen } from '@/navigation/error/openErrorScreen';
import { useFlowGate } from '@/services/flowStatus/useFlowGate';
import { Colors } from '@/theme/Colors';

import type { QRScreenProps } from '../QRStackParams';
import { QRCodeScanner } from './QRCodeScanner';
import { useQRCodeReader } from './useQRCodeReader';

/** The page that scans a shop's QR code. The camera is off while another screen is on top. */
export function QRMainScreen({ navigation }: QRScreenProps<'QRMainScreen'>) {
  const isFocused = useIsFocused();
  const isOpen = useFlowGate(FlowTypes.QR_PAYMENT, ({ body }) =>
    showErrorScreen(navigation, { subtitle: body }),
  );
  const { handleBarCodeRead, loading } = useQRCodeReader(navigation);
  const isBusy = isOpen === undefined || loading;
  return (
    <ContainerParent loading={isBusy} backgroundColor={Colors.dodgerBlue} testID="QRMainScreen">
      <BorderRadiusCard customStyle={styles.camera}>
        {isOpen && isFocused && !isBusy ? <QRCodeScanner onBarCodeRead={handleBarCodeRead} /> : null}
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({ camera: { paddingTop: 0 } });
