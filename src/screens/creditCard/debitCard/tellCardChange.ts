import { CreditCardsService } from '@/services/CreditCardsService';
import { AppActions } from '@/store/appSlice';

/** Another debit card pays from now on: the tab, and whoever knows the active cards, must not go on with the old one. */
export function tellCardChange(): void {
  AppActions.setRefreshDebitScreen({ refreshDebitScreen: true });
  void CreditCardsService.getCardActive();
}
