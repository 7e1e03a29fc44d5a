import { EnumErrorPMC } from '@/constants/EnumPMC';
import { extractionSender } from '@/screens/cash/order/extractionSender';
import { billSender } from '@/screens/payments/network/confirm/billSender';
import { topUpSender } from '@/screens/payments/phone/charge/topUpSender';
import { subeSender } from '@/screens/payments/sube/load/subeSender';
import { paymentSender } from '@/screens/wallet/confirm/paymentSender';
import { ServiceError } from '@/services/http/ServiceError';
import { ModoService } from '@/services/ModoService';
import { PMCService } from '@/services/PMCService';
import { getSessionBody } from '@/services/pmc/getSessionBody';

import { confirmation, kind } from './confirmation';

export const payments = {
  bill: kind({
    path: /\/service-payments\/banks_payments$/,
    isOnce: true, // the bank refuses to pay a bill twice
    async prepare() {
      const { debts } = await PMCService.getDebts_details(getSessionBody());
      const [invoice] = debts;
      if (!invoice) throw new Error('No bill is due');
      return { invoice, organization: invoice.company, saves: true };
    },
    open: (me, draft) =>
      confirmation(me, {
        send: billSender(),
        orderOf: (secondFactor) => ({ ...draft, secondFactor }),
        failureOf: (error) =>
          ServiceError.from(error).code === EnumErrorPMC.B75 ? 'made before' : 'not made',
      }),
  }),

  'phone top-up': kind({
    path: /\/refill\/telephony\/amount-load$/,
    withSecondFactor: false,
    open: (me) =>
      confirmation(me, {
        send: topUpSender(),
        orderOf: () => ({
          account: me.accounts[0],
          contact: { phoneNumber: '0114444000', provider: 'Benteveo' },
          amount: 1500,
        }),
      }),
  }),

  'transport card': kind({
    path: /\/sube\/card\/\d+\/amount-load$/,
    withSecondFactor: false,
    open: (me) =>
      confirmation(me, {
        send: subeSender({ isNew: true }),
        orderOf: () => ({
          account: me.accounts[0],
          card: { cardNumber: '6061268811112222', cardOwnerFullName: 'Abril Ferreyra' },
          amount: 2000,
        }),
      }),
  }),

  cash: kind({
    path: /\/extractions$/,
    open: (me) =>
      confirmation(me, {
        send: extractionSender({ isSaved: false }),
        orderOf: (secondFactor) => ({
          account: me.accounts[0],
          contact: {
            name: 'Ana',
            lastName: 'Paz',
            documentNumber: '01222333',
            email: 'ana@correo.example',
            documentType: 'DNI',
            active: true,
          },
          amount: 2000,
          secondFactor,
        }),
      }),
  }),

  'payment by code': kind({
    path: /\/modo\/create\/payment$/,
    withSecondFactor: false,
    async prepare({ accounts }) {
      const { accessToken } = await ModoService.getUser();
      const payment_method = { type: 'ACCOUNT' as const, cbu: accounts[0].cbu };
      return { qr: 'lumo-qr:feria', accessToken, payment_method, total_amount: 900 };
    },
    open: (me, draft) =>
      confirmation(me, {
        send: paymentSender('Feria del Parque', draft.accessToken),
        orderOf: () => draft,
        resultOf(payment) {
          if (payment?.status === 'APPROVED') return 'done';
          return !payment || payment.status === 'PENDING' ? 'lost' : 'not made';
        },
      }),
  }),
};
