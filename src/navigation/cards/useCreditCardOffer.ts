import { useNavigation } from '@react-navigation/native';

import { EnumCreditCardAvailable } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import { CreditCardsService } from '@/services/CreditCardsService';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { storeHolder } from '@/store/storeHolder';

const showSpinner = (show: boolean) => AppActions.showSpinner({ spinnerModal: { show } });

/** The request's screens find the customer's cards in the store. */
async function loadCards(): Promise<void> {
  const { creditCards, accounts } = storeHolder.current?.getState().app ?? {};
  if (creditCards?.length) return;
  const [account] = accounts ?? [];
  if (!account) throw new Error('There is no account to load the cards of');
  showSpinner(true);
  await CreditCardsService.getCreditCards(SessionStore.user.taxInfo.docId, account.account);
}

/** The way from an offered card to its request. */
export function useCreditCardOffer() {
  const { navigate } = useNavigation();
  return {
    async callOnboardingCreditCard(typeRequest: EnumCreditCardAvailable): Promise<void> {
      const firstCard = typeRequest === EnumCreditCardAvailable.NEW_REQUEST;
      try {
        await loadCards();
        const params = { showUpgrade: !firstCard, firstCard };
        navigate('RequestCreditCardStack', { screen: 'BenefitsCreditCardScreen', params });
      } catch {
        const title = getText('creditCardRequest.creditCard');
        const subtitle = getText('creditCardRequest.errorOfferTC');
        AppActions.showError({ errorModal: { show: true, title, subtitle } });
      }
      showSpinner(false);
    },
  };
}
