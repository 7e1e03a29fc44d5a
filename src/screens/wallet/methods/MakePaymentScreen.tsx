import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { BorderRadiusCard, ContainerParent, TextView } from '@/components';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { goHome } from '@/navigation/goHome';
import { HoldBack } from '@/navigation/HoldBack';
import { Analytics } from '@/services/Analytics';
import type { ModoInstallmentPlan } from '@/services/ModoService.types';
import { useStore } from '@/store/useStore';
import { Colors } from '@/theme/Colors';
import { FontSizes } from '@/theme/FontSizes';
import Formatter from '@/utils/Formatter';

import { leadsHome } from '../leadsHome';
import { totalToPay } from '../ModoPaymentData';
import type { ModoScreenProps } from '../ModoStackParams';
import { useWalletUser } from '../useWalletUser';
import { isShortOfMoney } from './isShortOfMoney';
import { paymentMethodsOf } from './paymentMethodsOf';
import { onlyPlan, plansFor, quotaLine } from './plans';
import { QuotaChoice } from './QuotaChoice';
import { QuotasModal } from './QuotasModal';
import { RecipientDataText } from './RecipientDataText';
import { SelectMethodPayComponent } from './SelectMethodPayComponent';

const { MODO } = Events;
const events = {
  ACCOUNT: MODO.INTENCION_PAGO_QR_CA,
  CREDIT: MODO.INTENCION_PAGO_QR_CREDITO,
  DEBIT: MODO.INTENCION_PAGO_QR_DEBITO,
};

/** Asks how to pay a shop: with which method and, for a credit card, in how many installments. */
export function MakePaymentScreen({ navigation, route }: ModoScreenProps<'MakePaymentScreen'>) {
  const { paymentDetails, qr } = route.params;
  const account = useStore(({ app }) => app.accounts[0]);
  const cardsActive = useStore(({ app }) => app.cardsActive);
  const paymentMethods = paymentMethodsOf(paymentDetails, useWalletUser(), cardsActive ?? []);
  const [position, setPosition] = useState(0);
  const [chosen, setChosen] = useState<ModoInstallmentPlan>();
  const [isChoosing, setChoosing] = useState(false);

  const method = paymentMethods[position];
  const isCredit = method?.kind === 'CREDIT';
  const only = method && onlyPlan(method, paymentDetails);
  const plan = isCredit ? (only ?? chosen) : undefined;
  const amount = paymentDetails.total_amount ?? 0;
  const canPay =
    method?.active &&
    !method.linkPaymentMethod &&
    (!isCredit || plan !== undefined) &&
    !isShortOfMoney(method, account, amount);

  function bring(next: number) {
    setPosition(next);
    if (next !== position) setChosen(undefined); // the chosen plan was for the previous card
  }
  function choosePlan() {
    Analytics.track(MODO.SELECCION_CUOTAS_QR);
    setChoosing(true);
  }
  function select(next: ModoInstallmentPlan) {
    setChosen(next);
    setChoosing(false);
  }
  function goOn() {
    if (!method) return;
    Analytics.track(events[method.kind]);
    const data = { paymentDetails, qr, method, plan };
    navigation.navigate(method.card ? 'EnterSecurityCodeCardScreen' : 'ConfirmPaymentScreen', { data });
  }

  const quotas = plan ? quotaLine(plan) : getText('modo.chooseQuotas');
  return (
    <ContainerParent testID="OBModoScreen">
      <HoldBack while={leadsHome(route.params)} onBack={goHome} />
      <BorderRadiusCard customStyle={styles.body}>
        <SelectMethodPayComponent
          paymentMethods={paymentMethods}
          account={account}
          paymentAmount={amount}
          position={position}
          setCardActive={bring}
          disabledButton={!canPay}
          goToConfirmPayment={goOn}
        >
          <View style={styles.payment}>
            <RecipientDataText
              recipientName={paymentDetails.merchant_name}
              recipientImage={paymentDetails.merchant_logo}
            />
            <TextView
              bold
              lines={1}
              size={FontSizes.thirtyTwo}
              color={Colors.mineShaft}
              text={Formatter.currencyWithSpace(totalToPay({ paymentDetails, plan }))}
            />
            <QuotaChoice
              text={isCredit ? quotas : getText('modo.cashPaymentOnly')}
              open={isChoosing}
              onPress={isCredit && !only ? choosePlan : undefined}
            />
          </View>
        </SelectMethodPayComponent>
      </BorderRadiusCard>
      <QuotasModal
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        plans={method && plansFor(method, paymentDetails)}
        originalAmount={amount}
        selected={plan}
        onSelect={select}
      />
    </ContainerParent>
  );
}

const styles = StyleSheet.create({
  body: { backgroundColor: Colors.white },
  payment: { alignItems: 'center', gap: 16, padding: 16, paddingTop: 24 },
});
