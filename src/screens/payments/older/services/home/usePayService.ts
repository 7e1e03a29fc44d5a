import { type RefObject, useState } from 'react';

import type { SelectorHandle } from '@/components/modals/SelectorModal';
import { getText } from '@/i18n/getText';
import { PaymentService } from '@/services/PaymentService';
import type { ServiceDebt } from '@/services/PaymentService.types';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { showErrorSheet } from '@/store/showErrorSheet';
import { exceeds } from '@/utils/exceeds';
import { noop } from '@/utils/noop';
import { useLoading } from '@/utils/useLoading';
import { whileHere } from '@/utils/whileHere';

import type { PaymentsNavigation } from '../PaymentsStackParams';
import { chooseAccount } from '../pay/chooseAccount';
import { openPayServiceConfirm } from '../pay/openPayServiceConfirm';

const tell = (subtitle?: string) => showErrorSheet({ subtitle });

type Choice = { dues: readonly ServiceDebt[]; account: SavingAccount; withInvoice: boolean };

async function lookUp({ organizationCode, clientId }: ServiceDebt) {
  const balances = SavingAccountService.getBalances().catch(noop); // into the store, where `chooseAccount` reads them
  const organization = await PaymentService.getSelectedOrganization(organizationCode);
  const service = { clientId, invoiceId: '', organizationId: organization.code };
  const dues = await PaymentService.getDebtsFromService(service);
  await balances;
  return { organization, dues };
}

/** Returns `pay`, which loads the bills of a saved service, asks which to pay if there are several, and goes on. */
export function usePayService(navigation: PaymentsNavigation, selector: RefObject<SelectorHandle | null>) {
  const { loading, waitFor } = useLoading();
  const [choice, setChoice] = useState<Choice>();

  function open(service: ServiceDebt, { account, withInvoice }: Omit<Choice, 'dues'>) {
    if (withInvoice) openPayServiceConfirm({ service, account, navigation, from: 'home' });
    else navigation.navigate('SelectPaymentScreen', { service, account });
  }
  async function start(service: ServiceDebt) {
    const { organization, dues } = await whileHere(waitFor(lookUp(service)));
    const account = await chooseAccount(selector.current, organization);
    const withInvoice = organization.paymentType === 'WITH_INVOICE';
    const [first] = dues;
    if (exceeds(service.amount ?? 0, account.countableBalance))
      return tell(getText('payments.insufficientAmount'));
    if (dues.length > 1) return setChoice({ dues, account, withInvoice });
    // A service listed without an amount may have received a bill since.
    if (first) return open(service.amount ? service : first, { account, withInvoice });
    if (!service.paymentWithoutInvoice) return tell(getText('payments.noDebts'));
    navigation.navigate('DiferentAmountScreen', { service, account, withNoAmount: true });
  }

  return {
    loading,
    pay: (service: ServiceDebt) => void start(service).catch(() => tell()),
    dues: choice?.dues ?? [],
    closeDues: () => setChoice(undefined),
    payDue(due: ServiceDebt) {
      setChoice(undefined);
      if (choice) open(due, choice);
    },
  };
}
