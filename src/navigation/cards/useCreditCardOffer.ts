import { useNavigation } from '@react-navigation/native';

import { EnumCreditCardAvailable } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import { ownCreditCardsInTime } from '@/services/creditCards/ownCreditCards';
import { showErrorSheet } from '@/store/showErrorSheet';
import { whileSpinning } from '@/store/whileSpinning';

/** Opens the request for a credit card that the bank offers. */
export function useCreditCardOffer() {
  const { navigate } = useNavigation();
  return {
    async callOnboardingCreditCard(typeRequest: EnumCreditCardAvailable): Promise<void> {
      const firstCard = typeRequest === EnumCreditCardAvailable.NEW_REQUEST;
      try {
        const cards = await whileSpinning(ownCreditCardsInTime()); // the request's screens read them from the store
        if (cards.every(({ status }) => status === 'INACTIVE'))
          throw new Error('The offered card isn’t listed');
        const params = { showUpgrade: !firstCard, firstCard };
        navigate('RequestCreditCardStack', { screen: 'BenefitsCreditCardScreen', params });
      } catch {
        const title = getText('creditCardRequest.creditCard');
        const subtitle = getText('creditCardRequest.errorOfferTC');
        showErrorSheet({ title, subtitle });
      }
    },
  };
}
