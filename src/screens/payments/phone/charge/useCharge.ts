import { getText } from '@/i18n/getText';
import type { PhoneTopUpContact } from '@/services/TelephonyRefillService.types';
import { usePayingAccount } from '@/services/usePayingAccount';
import { showErrorSheet } from '@/store/showErrorSheet';
import { exceeds } from '@/utils/exceeds';

import type { ChargePhoneNavigation } from '../ChargePhoneStackParams';
import { topUpConfirmation } from './topUpConfirmation';

/** Returns a function that opens the confirmation of a top-up, or shows an error if the balance is too low. */
export function useCharge(navigation: ChargePhoneNavigation) {
  const { account, spendable } = usePayingAccount('ARS');

  return function charge(contact: PhoneTopUpContact, amount: number) {
    if (!account || exceeds(amount, spendable)) {
      const title = getText('chargePhone.errorModal.title');
      const subtitle = getText('chargePhone.errorModal.subtitle');
      return showErrorSheet({ title, subtitle });
    }
    navigation.navigate('ConfirmScreen', {
      title: getText('chargePhone.headerTitle'),
      dataScreen: topUpConfirmation({ contact, amount, account, navigation }),
    });
  };
}
