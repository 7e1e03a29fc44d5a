import { symbolOf } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { bankOperation } from '@/navigation/confirm/bankOperation';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import type { PaymentHistoryItem } from '@/services/PaymentService.types';
import { paymentTicketOf } from '@/services/paymentTicketOf';
import { TemplateService } from '@/services/TemplateService';
import type { PaymentTicketRequest } from '@/services/TemplateService.types';
import { storedApp } from '@/store/appSlice';
import { showDocument } from '@/store/showDocument';
import { showErrorSheet } from '@/store/showErrorSheet';
import Formatter from '@/utils/Formatter';

import { ConfirmHead } from '../../../ConfirmHead';
import type { PaymentsNavigation } from '../PaymentsStackParams';
import { getDebtsErrors } from './getDebtsErrors';
import { SaveServiceSwitch } from './SaveServiceSwitch';
import { type ServiceOrder, serviceSender } from './serviceSender';

function refuse(error: unknown) {
  const subtitle = getDebtsErrors(ServiceError.from(error).code);
  showErrorSheet({ subtitle });
}

type Payment = Pick<ServiceOrder, 'service' | 'account' | 'amount'> & {
  navigation: PaymentsNavigation;
  /** Where the customer pressed: at a saved service, or after typing their number at a company. */
  from?: 'home' | 'number';
};

/** Opens the page that confirms the payment of a service. */
export function openPayServiceConfirm({ navigation, from, ...payment }: Payment): void {
  const { service, account, amount = 0 } = payment;
  const symbol = symbolOf(service.currency ?? '') ?? account.symbol;
  const isSaved = storedApp().services.some(({ clientId }) => clientId === service.clientId);
  const pay = serviceSender();

  const ticketOf = (made: PaymentHistoryItem): PaymentTicketRequest => ({
    ...paymentTicketOf(made),
    ...(from === 'number' && { organizationCode: made.paymentService.organizationCode }),
  });
  function showDone(made: PaymentHistoryItem | undefined) {
    showDoneScreen(navigation, {
      image: 'doc',
      title: getText('payments.payService.doneScreen.title'),
      subtitle: getText('payments.payService.paymentMessage', {
        serviceAmount: `${account.symbol} ${made?.amount ?? (amount || service.amount)}`,
        serviceName: service.organizationDescription,
        clientId: service.clientId,
      }),
      buttonText: getText('continue'),
      ...(made && { onPressAction: () => void showDocument(TemplateService.getPMCTicket(ticketOf(made))) }),
      ...(from === 'number' && { redirectScreen: 'PaymentsScreen' }),
    });
  }
  navigation.navigate('ConfirmScreen', {
    title: getText('payments.payService.title'),
    dataScreen: {
      details: [
        { title: getText('payments.payService.details.company'), value: service.organizationDescription },
        { title: getText('payments.payService.details.clientNumber'), value: service.clientId },
        { title: getText('payments.payService.details.debitAccount'), value: account.account },
      ],
      header: (
        <ConfirmHead
          title={getText('payments.youArePaying')}
          text={Formatter.currency(amount || service.amount, symbol)}
        />
      ),
      initialState: { disabled: !(amount || service.amount) }, // the bank may leave a bill's amount out
      renderFooter: (screen) => (isSaved ? null : <SaveServiceSwitch screen={screen} />),
      ...bankOperation({
        isWanted: pay.isWanted,
        send(secondFactor, { switchEnabled }) {
          if (from === 'home') Analytics.track(Events.PMC.ACCION_PAGAR_SERVICIOS);
          return pay({ ...payment, saves: switchEnabled, secondFactor });
        },
        onRefused: refuse,
        onWrongCode: refuse,
        onAccepted: showDone,
        place: getText('payments.tickets'),
      }),
    },
  });
}
