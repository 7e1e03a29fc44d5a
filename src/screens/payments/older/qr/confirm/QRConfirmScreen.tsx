import { ScrollView, StyleSheet, View } from 'react-native';

import {
  BorderRadiusCard,
  ContainerParent,
  Figures,
  ModalFooterContainer,
  MyButton,
  SecondFactorModal,
  Title,
} from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { HoldBack } from '@/navigation/HoldBack';
import { Analytics } from '@/services/Analytics';
import { usePayingAccount } from '@/services/usePayingAccount';
import { Colors } from '@/theme/Colors';
import { exceeds } from '@/utils/exceeds';
import Formatter from '@/utils/Formatter';
import { useLoading } from '@/utils/useLoading';

import type { QRScreenProps } from '../QRStackParams';
import { QRAcquirerDetail } from './QRAcquirerDetail';
import { QRInsufficientBalanceCard } from './QRInsufficientBalanceCard';
import { QRProcessingModal } from './QRProcessingModal';
import { TwoFAConfirmModal } from './TwoFAConfirmModal';
import { TwoFARequestModal } from './TwoFARequestModal';
import { useDeviceFactor } from './useDeviceFactor';
import { useQRService } from './useQRService';

/** The page that confirms a payment by QR code. The phone verifies its owner, for example by fingerprint. */
export function QRConfirmScreen({ navigation, route }: QRScreenProps<'QRConfirmScreen'>) {
  const { paymentOrder } = route.params;
  const { spendable } = usePayingAccount('ARS');
  const { acquirer, order } = paymentOrder;
  const totalAmount = order.totalAmount ?? 0;
  const isInsufficientBalance = exceeds(totalAmount, spendable);
  const { loading, progress, error, isWanted, handlePayment } = useQRService(route.params, navigation);
  const { loading: isAsking, waitFor } = useLoading();
  const factor = useDeviceFactor(() => void handlePayment());

  async function confirm() {
    Analytics.track({
      ...Events.QR.ACTION_QR_PAY,
      param: { shop_name: acquirer.name, amount: totalAmount },
    });
    if (await waitFor(isWanted())) await factor.confirm();
  }
  function cancel() {
    factor.cancel();
    navigation.popToTop();
  }

  return (
    <ContainerParent
      loading={isAsking}
      withPaddingBottom={false}
      backgroundColor={Colors.dodgerBlue}
      testID="QRConfirmScreen"
    >
      <HoldBack while={loading || isAsking} />
      <View style={styles.head}>
        <Title align="center" color={Colors.white} text={getText('qr.confirmQR.subtitle')} />
        <Figures bold align="center" color={Colors.white} text={Formatter.currencyWithSpace(totalAmount)} />
      </View>
      <BorderRadiusCard>
        <ScrollView contentContainerStyle={styles.page}>
          {isInsufficientBalance ? <QRInsufficientBalanceCard /> : null}
          <QRAcquirerDetail acquirer={acquirer} />
        </ScrollView>
        <ModalFooterContainer>
          <MyButton
            label={getText('confirm')}
            disabled={isInsufficientBalance || factor.isBusy || loading || isAsking}
            onPressButton={confirm}
            testID="QRConfirmScreen.buttonConfirm"
          />
        </ModalFooterContainer>
      </BorderRadiusCard>
      <TwoFARequestModal
        visible={factor.isRequested}
        twoFAType={factor.type}
        onCancel={cancel}
        onAccept={() => void factor.accept()}
      />
      <TwoFAConfirmModal visible={factor.isConfirmed} twoFAType={factor.type} />
      <QRProcessingModal visible={loading} progress={progress} error={error} />
      <SecondFactorModal ref={factor.secondFactor} />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  head: { gap: 4, padding: 16, paddingBottom: 24 },
  page: { gap: 16, padding: 16, paddingTop: 8 },
});
