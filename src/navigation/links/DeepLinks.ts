import { CommonActions, type NavigationState, StackActions } from '@react-navigation/native';

import { AppActions } from '@/store/appSlice';
import type { DeepLinkEntry } from '@/store/DeepLinkEntry';
import SessionStore from '@/store/SessionStore';
import { showGenericError } from '@/store/showGenericError';
import { whileSpinning } from '@/store/whileSpinning';
import { changeToAlphaNumeric } from '@/utils/texts';

import type { AnyNavigation } from '../resetTo';
import { DeepLinksPostLogin } from './DeepLinksPostLogin';

type LinkNavigation = AnyNavigation & {
  getState?(): NavigationState | undefined;
  getRootState?(): NavigationState | undefined;
};

/** Returns the code of a referral link: the text after its first "=". */
function referralCode(link: string): string | undefined {
  return /^[^=]*=([^=&#]+)/.exec(link)?.[1];
}

/** Stores a link's referral code. The account opening uses it as if the new customer had typed it. */
function keepReferralCode(link: string): void {
  const code = referralCode(link);
  if (code) AppActions.setReferralCode({ referralCode: code });
}

async function resolveDeepLink(link: string | undefined): Promise<DeepLinkEntry | undefined> {
  if (!link) {
    AppActions.setDeepLink({ payload: null });
    return undefined;
  }
  const [last = ''] = link.slice(link.lastIndexOf('/') + 1).split(/[?#]/); // mail tools add parameters of their own
  const code = changeToAlphaNumeric(last);
  const entry =
    DeepLinksPostLogin.find((row) => link.includes(row.link)) ??
    DeepLinksPostLogin.find((row) => row.shortLinks.includes(code));
  if (entry) AppActions.setDeepLink({ payload: entry });
  else if (link.includes('/referrals')) keepReferralCode(link);
  return entry;
}

const CARD_SCREENS = ['ShowStatementsScreen', 'CreditCardMainScreen', 'PromosScreen'];

/**
 * Opens the screen of a deep link. From the account tab it navigates there; from anywhere else it pushes a new stack,
 * so that Back returns to the current screen. Crypto-currencies only open for customers who may trade them.
 */
function navigateWithDeepLink(entry: DeepLinkEntry, navigation: LinkNavigation, callback?: () => void): void {
  const state = navigation.getRootState?.() ?? navigation.getState?.();
  const fromAccountTab = state?.routes[0]?.name === 'Account';
  callback?.();
  AppActions.setDeepLink({ payload: null }); // at once: another link may come while this one loads a card

  if (entry.link === '/cripto' && !SessionStore.cryptoEnabled) return;
  const { stack, screen, params } = entry;
  if (CARD_SCREENS.includes(screen)) {
    whileSpinning(
      import('./followCardLink').then(({ followCardLink }) => followCardLink(entry, navigation)),
    ).catch(() => showGenericError());
    return;
  }
  const target = { screen, params };
  navigation.dispatch(
    fromAccountTab ? CommonActions.navigate(stack, target) : StackActions.push(stack, target),
  );
}

const DeepLinks = { DeepLinksPostLogin, resolveDeepLink, navigateWithDeepLink };
export default DeepLinks;
