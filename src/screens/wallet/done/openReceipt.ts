import { goHome } from '@/navigation/goHome';
import { ModoService } from '@/services/ModoService';
import type { ModoPaymentResult } from '@/services/ModoService.types';
import { AppActions } from '@/store/appSlice';
import { openPdf } from '@/utils/openPdf';

/** Asks for a payment's receipt and shows it, or says that there is none. */
export async function openReceipt(payment: ModoPaymentResult): Promise<void> {
  try {
    await openPdf(await ModoService.receiptModo(payment));
  } catch {
    AppActions.showErrorModo({
      errorModalModo: { show: true, errorCode: 'GENERIC_ERROR_RECEIPT', onPressFirstButton: goHome },
    });
  }
}
