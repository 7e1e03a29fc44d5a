import { getText } from '@/i18n/getText';
import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { AddServiceDoneParams, PaymentsDoneParams } from '../PaymentsPMCStackParams';

const doneScreenConfig = { headerTitle: getText('payments.dues'), bodySubtitle: '' };

/** Opens the last page of a payment. Nobody can go back from it and pay again. */
export function showPaymentsDoneScreen(
  navigation: AnyNavigation,
  params: Omit<PaymentsDoneParams, keyof typeof doneScreenConfig>,
): void {
  resetTo(navigation, [{ name: 'PaymentsDoneScreen', params: { ...doneScreenConfig, ...params } }]);
}

/** Opens the page that tells that a company's service was saved. */
export function showAddServiceDoneScreen(navigation: AnyNavigation, organizationName: string): void {
  const params: AddServiceDoneParams = {
    ...doneScreenConfig,
    bodyTitle: getText('payments.pmc.addedServiceMessage', { organizationName }),
  };
  resetTo(navigation, [{ name: 'AddServiceDoneScreen', params }]);
}
