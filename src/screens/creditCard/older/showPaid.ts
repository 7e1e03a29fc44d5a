import { getText } from '@/i18n/getText';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

export function showPaid(navigation: AnyNavigation): void {
  showDoneScreen(navigation, {
    subtitle: getText('paymentCreditCard.doneMsg'),
    buttonText: getText('continue'),
    onRedirect: () => resetTo(navigation, [{ name: 'CreditCardMainScreen' }]),
  });
}
