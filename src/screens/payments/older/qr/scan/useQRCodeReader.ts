import { getText } from '@/i18n/getText';
import { GoBack } from '@/navigation/error/CustomErrorScreen.types';
import { showErrorScreen } from '@/navigation/error/openErrorScreen';
import { resetTo } from '@/navigation/resetTo';
import { DebinQRService } from '@/services/DebinQRService';
import { SavingAccountService } from '@/services/SavingAccountService';
import { accountIn } from '@/store/accountIn';
import { useLoading } from '@/utils/useLoading';

import type { QRNavigation, QRPayment } from '../QRStackParams';

async function findPayment(qr: string): Promise<QRPayment> {
  const paymentOrder = await DebinQRService.getPaymentOrder(qr);
  const arsAccount = accountIn('ARS', await SavingAccountService.getSavingsAccount());
  if (!paymentOrder.order || !paymentOrder.acquirer || !arsAccount)
    throw new Error('Nothing to pay, or nothing to pay with');
  return { paymentOrder, qr, arsAccount };
}

/** Returns a handler that loads the order behind a scanned QR code. It ignores codes that are scanned meanwhile. */
export function useQRCodeReader(navigation: QRNavigation<'QRMainScreen'>) {
  const { loading, waitFor } = useLoading();

  async function look(qr: string) {
    try {
      const payment = await waitFor(findPayment(qr));
      if (!navigation.isFocused()) return;
      const name = payment.paymentOrder.order.totalAmount ? 'QRConfirmScreen' : 'QRGetAmountScreen';
      // Going back doesn't lead to the camera, which would scan the same code again.
      resetTo(navigation, [{ name, params: payment }]);
    } catch {
      const subtitle = getText('qr.confirmQR.error.barcode');
      if (navigation.isFocused()) showErrorScreen(navigation, { subtitle, redirectScreen: GoBack });
    }
  }
  const handleBarCodeRead = (text: string) => {
    if (text && !loading && navigation.isFocused()) void look(text);
  };
  return { handleBarCodeRead, loading };
}
