import { IsCloseSession } from '@/constants/storageKeys';
import * as storage from '@/platform/storage';
import { AppActions } from '@/store/appSlice';
import { noop } from '@/utils/noop';

import { showLogin } from './showLogin';

/** The customer leaves: the login at once, whatever the network does. */
export function signOut(): void {
  forgetCards();
  AppActions.setShowBiometrics({ payload: false }); // nobody who has just left wants to be asked in again
  void showLogin();
  storage.setItem(IsCloseSession, 'true').catch(noop);
}

function forgetCards(): void {
  AppActions.setCreditCards({ creditCards: undefined });
  AppActions.setBannerCreditCardOffer({ bannerCreditCardOffer: null });
  AppActions.setDebtsDetails({ debtsDetails: undefined });
}
