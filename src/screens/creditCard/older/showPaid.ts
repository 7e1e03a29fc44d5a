import { getText } from '@/i18n/getText';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import { type AnyNavigation, resetTo } from '@/navigation/resetTo';
import { reloadCreditCards } from '@/services/creditCards/reloadCreditCards';

export function showPaid(navigation: AnyNavigation): void {
  void reloadCreditCards();
  showDoneScreen(navigation, {
    subtitle: getText('paymentCreditCard.doneMsg'),
    buttonText: getText('continue'),
    onRedirect: () => resetTo(navigation, [{ name: 'CreditCardMainScreen' }]),
  });
}
