import { StyleSheet } from 'react-native';

import { BorderRadiusCard, ContainerParent, ModalFooterContainer, MyButton } from '@/components';
import { ReadingView } from '@/components/lists/ReadingView';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { Analytics } from '@/services/Analytics';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';

import type { ModoScreenProps } from '../ModoStackParams';
import { RecipientDataText } from '../methods/RecipientDataText';
import { useWalletUser } from '../useWalletUser';
import { ConfirmPaymentDetail } from './ConfirmPaymentDetail';
import { requestOf } from './requestOf';
import { useCreatePayment } from './useCreatePayment';

const { MODO } = Events;
const events = { CREDIT: MODO.ACCION_PAGO_QR_CREDITO, DEBIT: MODO.ACCION_PAGO_QR_DEBITO };

/** The last step before a shop is paid. The customer can't leave while the payment is being sent. */
export function ConfirmPaymentScreen({ navigation, route }: ModoScreenProps<'ConfirmPaymentScreen'>) {
  const { data, cvv, cardType } = route.params;
  const account = useStore(({ app }) => app.accounts[0]);
  const { accessToken = '' } = useWalletUser();
  const { loading, isWanted, createPayment } = useCreatePayment(data, accessToken, navigation);

  async function confirm() {
    if (!(await isWanted())) return;
    Analytics.track(cardType ? events[cardType] : MODO.ACCION_PAGO_QR_CA);
    createPayment(requestOf(data, { accessToken, cvv, cbu: account?.cbu }));
    navigation.setParams({ cvv: undefined });
  }
  return (
    <ContainerParent loading={loading} withPaddingBottom={false} testID="OBModoScreen">
      <BorderRadiusCard customStyle={styles.body}>
        <ReadingView contentContainerStyle={styles.page}>
          <RecipientDataText
            imageFirst
            recipientName={data.paymentDetails.merchant_name}
            recipientImage={data.paymentDetails.merchant_logo}
          />
          <ConfirmPaymentDetail {...data} numberAccount={account?.numberAccount ?? ''} />
        </ReadingView>
        <ModalFooterContainer>
          <MyButton
            label={getText('confirm')}
            onPressButton={confirm}
            testID="ConfirmPaymentScreen.buttonContinue"
          />
        </ModalFooterContainer>
      </BorderRadiusCard>
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: Colors.white },
  page: { alignItems: 'center', gap: 24, padding: 16, paddingTop: 24 },
});
