import { getText } from '@/i18n/getText';
import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import type { AddServiceDoneParams, PaymentsDoneParams } from '../PaymentsPMCStackParams';

const doneScreenConfig = { headerTitle: getText('payments.dues'), bodySubtitle: '' };

/** The end of a payment: nothing is left to go back to, so that nobody pays again. */
export function showPaymentsDoneScreen(
  navigation: AnyNavigation,
  params: Omit<PaymentsDoneParams, keyof typeof doneScreenConfig>,
): void {
  resetTo(navigation, [{ name: 'PaymentsDoneScreen', params: { ...doneScreenConfig, ...params } }]);
}

/** The service of this company is now among the customer's own. */
export function showAddServiceDoneScreen(navigation: AnyNavigation, organizationName: string): void {
  const params: AddServiceDoneParams = {
    ...doneScreenConfig,
    bodyTitle: getText('payments.pmc.addedServiceMessage', { organizationName }),
  };
  resetTo(navigation, [{ name: 'AddServiceDoneScreen', params }]);
}
