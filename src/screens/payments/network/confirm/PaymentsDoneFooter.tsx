import { useRoute } from '@react-navigation/native';

import { Figures, MyButton } from '@/components';
import { symbolOf } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { invitePenalties } from '@/navigation/done/invitePenalties';
import { ReceiptRows } from '@/navigation/done/ReceiptRows';
import Formatter from '@/utils/Formatter';

import type { PaymentsPMCScreenProps } from '../PaymentsPMCStackParams';
import { showPaymentsHome } from './showPaymentsHome';

/** The company and the amount of a payment just made, and its receipt. */
export function PaymentsDoneFooter() {
  const { destinationName, amount, currency, onCreateReceipt } =
    useRoute<PaymentsPMCScreenProps<'PaymentsDoneScreen'>['route']>().params;
  function finish() {
    invitePenalties();
    showPaymentsHome();
  }
  return (
    <>
      <ReceiptRows
        label={getText('payments.pmc.youPaid')}
        name={destinationName}
        amount={<Figures semiBold text={Formatter.currency(amount, symbolOf(currency))} />}
        onCreateReceipt={onCreateReceipt}
      />
      <MyButton
        label={getText('payments.pmc.finalize')}
        onPressButton={finish}
        styles={{ marginTop: 24 }}
        testID="TransferFooter.doneButton"
      />
    </>
  );
}
