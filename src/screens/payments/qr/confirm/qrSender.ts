import { carefulSender } from '@/services/carefulSender';
import { DebinQRService } from '@/services/DebinQRService';
import type { QRPaymentAnswer } from '@/services/DebinQRService.types';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import Formatter from '@/utils/Formatter';

import type { QRPayment } from '../QRStackParams';

/** The bank has no list of these payments, but the account shows what has left it. */
async function lastMovements({ token }: SavingAccount) {
  const { movements } = await SavingAccountService.getMovements({
    accountNumber: token,
    pageNumber: 1,
    pageSize: 15,
    dateFrom: Formatter.substractDate(1, 'day'),
    dateTo: Formatter.substractDate(0, 'day'),
  });
  return movements;
}

/** Pays one order once, and gives the payment's id: none when only the account tells that it was made. */
export function qrSender({ paymentOrder, qr, arsAccount }: QRPayment) {
  let id: QRPaymentAnswer['id'] | undefined;
  const send = carefulSender({
    async send() {
      ({ id } = await DebinQRService.createPayment(paymentOrder, qr, arsAccount));
      return String(id);
    },
    nameIn: (name) => name,
    list: () => lastMovements(arsAccount),
    nameOf: ({ transactionNum }) => transactionNum,
    isSame: ({ amount }) => Number(amount) === -(paymentOrder.order.totalAmount ?? 0),
    refusals: [],
  });
  return async () => {
    await send(undefined);
    return id;
  };
}
