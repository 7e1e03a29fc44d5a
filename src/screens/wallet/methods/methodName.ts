import { getText } from '@/i18n/getText';

import type { PaymentMethodOption } from './paymentMethodsOf';

/** Names a payment method for screen readers, as in "Tarjeta de débito 2688". */
export function methodName({ kind, card, linkPaymentMethod }: PaymentMethodOption): string {
  if (linkPaymentMethod) return getText('modo.cantFindYourCard');
  return kind === 'ACCOUNT' ? getText('modo.CA') : `${getText(`modo.${kind}`)} ${card?.last_digits ?? ''}`;
}
