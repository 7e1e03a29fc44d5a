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
import { showErrorSheet } from '@/store/showErrorSheet';
import { showGenericError } from '@/store/showGenericError';
import { storeHolder } from '@/store/storeHolder';
import Formatter from '@/utils/Formatter';
import { openPdf } from '@/utils/openPdf';

import { ConfirmHead } from '../../../ConfirmHead';
import type { PaymentsNavigation } from '../PaymentsStackParams';
import { getDebtsErrors } from './getDebtsErrors';
import { SaveServiceSwitch } from './SaveServiceSwitch';
import { type ServiceOrder, serviceSender } from './serviceSender';

const openServiceReceipt = (payment: PaymentHistoryItem) =>
  TemplateService.getPMCTicket(paymentTicketOf(payment)).then(openPdf).catch(showGenericError);

function refuse(error: unknown) {
  const subtitle = getDebtsErrors(ServiceError.from(error).code);
  showErrorSheet({ subtitle });
}

type Payment = Pick<ServiceOrder, 'service' | 'account' | 'amount'> & {
  navigation: PaymentsNavigation;
  /** The screen that follows the last page. Default: the app's home. */
  redirectScreen?: 'PaymentsScreen';
};

/** Opens the page that confirms the payment of a service. */
export function openPayServiceConfirm({ navigation, redirectScreen, ...payment }: Payment): void {
  const { service, account, amount = 0 } = payment;
  const symbol = symbolOf(service.currency ?? '') ?? account.symbol;
  const saved = storeHolder.current?.getState().app.services ?? [];
  const isSaved = saved.some(({ clientId }) => clientId === service.clientId);
  const pay = serviceSender();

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
      ...(made && { onPressAction: () => void openServiceReceipt(made) }),
      ...(redirectScreen && { redirectScreen }),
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
      renderFooter: (screen) => (isSaved ? null : <SaveServiceSwitch screen={screen} />),
      ...bankOperation({
        isWanted: pay.isWanted,
        send(secondFactor, { switchEnabled }) {
          Analytics.track(Events.PMC.ACCION_PAGAR_SERVICIOS);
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
