import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import type { ConfirmScreenData } from '@/navigation/confirm/ConfirmScreen.types';
import { Analytics } from '@/services/Analytics';
import type { PMCCompany, PMCInvoice } from '@/services/PMCService.types';
import { TemplateService } from '@/services/TemplateService';
import type { PaymentTicketRequest } from '@/services/TemplateService.types';

import type { PaymentsPMCNavigation } from '../PaymentsPMCStackParams';
import { showPaymentError } from '../showPaymentError';
import { AddToMyServices } from './AddToMyServices';
import { BillSummary } from './BillSummary';
import { billSender } from './billSender';
import { isForeign } from './isForeign';
import { showPaymentsDoneScreen } from './showPaymentsDone';

type Bill = { organization: PMCCompany; invoice: PMCInvoice; navigation: PaymentsPMCNavigation };

/** Returns a function that saves the receipt. If that fails it returns `undefined`, and the next press tries again. */
const handleCreateReceipt = (ticket: (() => PaymentTicketRequest) | undefined) => async () => {
  try {
    return ticket && (await TemplateService.getPMCTicket_V2(ticket()));
  } catch {
    return undefined;
  }
};

function refuse(error: unknown) {
  Analytics.track(Events.PMC.ACCION_PAGAR_SERVICIOS_FAIL);
  showPaymentError(error);
}

/** Returns the content of the confirmation page for a bill, and the call that pays it. */
export function billConfirmation({ organization, invoice, navigation }: Bill): ConfirmScreenData {
  const pay = billSender();
  return {
    header: <BillSummary organization={organization} invoice={invoice} />,
    renderFooter: (screen) => (
      <AddToMyServices screen={screen} organization={organization} invoice={invoice} />
    ),
    btnTestID: 'ConfirmPaymentScreen.buttonConfirm',
    initialState: { disabled: !invoice.amount || isForeign(invoice) }, // the network may leave the amount out
    onPressConfirm: () => Analytics.track(Events.PMC.ACCION_PAGAR_SERVICIOS),
    ...bankOperation({
      isWanted: pay.isWanted,
      send: (secondFactor, { saves }) => pay({ organization, invoice, saves: saves === true, secondFactor }),
      onRefused: refuse,
      onWrongCode: refuse,
      onAccepted: (ticket) =>
        showPaymentsDoneScreen(navigation, {
          bodyTitle: getText('payments.pmc.paid'),
          onCreateReceipt: handleCreateReceipt(ticket),
          currency: 'ARS',
          amount: invoice.amount,
          destinationName: organization.name,
        }),
      place: getText('payments.pmc.receipts'),
    }),
  };
}
