import { getText } from '@/i18n/getText';
import { showCustomDoneScreen } from '@/navigation/done/showCustomDoneScreen';
import { showErrorScreen } from '@/navigation/error/openErrorScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import type { QRPaymentOrder } from '@/services/DebinQRService.types';

import type { QROutcome } from './followPayment';

/** Opens the page with the result of a payment by QR code. A pending payment isn't shown as a success. */
export function showQRResult(
  navigation: AnyNavigation,
  { acquirer, order }: QRPaymentOrder,
  outcome: QROutcome,
): void {
  const payment = { totalAmount: order.totalAmount ?? 0, name: acquirer.name };
  if (outcome === 'paid')
    showCustomDoneScreen(navigation, { subtitle: getText('qr.doneScreen.title', payment) });
  else if (outcome === 'pending')
    showCustomDoneScreen(navigation, {
      isPending: true,
      title: getText('qr.confirmQR.processingPayment.title'),
      subtitle: getText('qr.doneScreen.title2', payment),
    });
  else if (outcome === 'refunded')
    showErrorScreen(navigation, {
      title: getText('qr.errorScreen.reversePayment.title'),
      subtitle: getText('qr.errorScreen.reversePayment.subtitle'),
    });
  else showErrorScreen(navigation);
}
