import { IsCloseSession } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { AppActions } from '@/store/appSlice';
import { noop } from '@/utils/noop';

import { showLogin } from './showLogin';

/** Logs the customer out and shows the login at once, without waiting for the network. */
export function signOut(): void {
  forgetCards();
  AppActions.setShowBiometrics({ payload: false }); // the login doesn't ask for face or finger right after a logout
  void showLogin();
  storage.setItem(IsCloseSession, 'true').catch(noop);
}

function forgetCards(): void {
  AppActions.setCreditCards({ creditCards: undefined });
  AppActions.setBannerCreditCardOffer({ bannerCreditCardOffer: null });
  AppActions.setDebtsDetails({ debtsDetails: undefined });
}
