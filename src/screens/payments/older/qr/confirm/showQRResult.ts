import { getText } from '@/i18n/getText';
import { showCustomDoneScreen } from '@/navigation/done/showCustomDoneScreen';
import { showErrorScreen } from '@/navigation/error/openErrorScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import type { QRPaymentOrder } from '@/services/DebinQRService.types';

import type { QROutcome } from './followPayment';

/** The end of a payment by code. One that is still on its way is no success yet, and doesn't read like one. */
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
