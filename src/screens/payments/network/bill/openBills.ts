import type { PMCCompany, PMCInvoice } from '@/services/PMCService.types';

import type { PaymentsPMCNavigation } from '../PaymentsPMCStackParams';

type Service = { organization: PMCCompany; client_id: string };

/** Leads to the payment of a service's bills. If there are none, the customer types an amount. */
export function openBills(
  navigation: PaymentsPMCNavigation,
  { organization, client_id }: Service,
  invoices: readonly PMCInvoice[],
): void {
  const [first] = invoices;
  if (!first) navigation.navigate('InputPaymentAmountScreen', { organization, client_id });
  else if (organization.type === 'T' || invoices.length > 1)
    navigation.navigate('PaymentTypeSelectionScreen', { organization, invoices });
  else navigation.navigate('ConfirmPaymentScreen', { organization, invoice: first });
}
