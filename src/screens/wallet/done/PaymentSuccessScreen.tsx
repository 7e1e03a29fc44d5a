import { useFocusEffect } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ContainerParent, FocusAwareStatusBar, PageTitle, TextView, Zivu } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { invitePenalties } from '@/navigation/done/invitePenalties';
import { goHome } from '@/navigation/goHome';
import { onBack } from '@/platform/back';
import { Analytics } from '@/services/Analytics';
import { ModoService } from '@/services/ModoService';
import { AppActions } from '@/store/appSlice';
import { showDocument } from '@/store/showDocument';
import { Colors } from '@/theme/Colors';
import { useLoading } from '@/utils/useLoading';

import type { ModoScreenProps } from '../ModoStackParams';
import { openWallet } from '../openWallet';
import { PaymentSuccessFooter } from './PaymentSuccessFooter';

const { MODO } = Events;

/** Says that the payment has no receipt. */
const sayThereIsNone = () =>
  AppActions.showErrorModo({
    errorModalModo: { show: true, errorCode: 'GENERIC_ERROR_RECEIPT', onPressFirstButton: goHome },
  });

/** Says that the shop was paid. Both ways out make the home offer the penalty game. */
export function PaymentSuccessScreen({ route }: ModoScreenProps<'PaymentSuccessScreen'>) {
  const { totalToPay, paymentResponse } = route.params.data;
  const { loading, waitFor } = useLoading();

  function downloadReceipt() {
    Analytics.track(MODO.ACCION_VER_COMPROBANTE_QR);
    void showDocument(waitFor(ModoService.receiptModo(paymentResponse)), sayThereIsNone);
  }
  function finish() {
    invitePenalties();
    goHome();
  }
  function payAnother() {
    invitePenalties();
    Analytics.track(MODO.OTRO_PAGO_QR);
    openWallet();
  }
  useFocusEffect(() => onBack(finish));

  return (
    <ContainerParent
      withPaddingTop
      withPaddingBottom={false}
      loading={loading}
      backgroundColor={Colors.newGreen}
      testID="OBModoScreen"
    >
      <FocusAwareStatusBar backgroundColor={Colors.newGreen} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.result}>
          <Zivu name="checkSvg" size={110} />
          <PageTitle
            color={Colors.white}
            text={getText('modo.screenSuccessTitle')}
            result={getText('modo.screenSuccessSubtitle')}
          />
          <TextView medium align="center" color={Colors.white} text={getText('modo.screenSuccessSubtitle')} />
        </View>
        <PaymentSuccessFooter
          merchantName={paymentResponse.merchant_name}
          totalToPay={totalToPay}
          downloadReceipt={downloadReceipt}
          payAnother={payAnother}
          onFinalize={finish}
        />
      </ScrollView>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  result: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
});
