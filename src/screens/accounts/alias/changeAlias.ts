import { Events } from '@/constants/Events';
import { TokenStatus } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { AliasService } from '@/services/AliasService';
import { Analytics } from '@/services/Analytics';
import { ServiceError } from '@/services/http/ServiceError';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { AppActions } from '@/store/appSlice';
import SessionStore from '@/store/SessionStore';
import { storeHolder } from '@/store/storeHolder';
import EventBus from '@/utils/EventBus';

type Change = {
  account: SavingAccount;
  /** Empty when the account has none yet. */
  currentAlias: string;
  newAlias: string;
  secondFactor: SecondFactorToken | null;
};

/** How it went, in the customer's words. */
type Outcome = { title: string; text: string };

function reasonOf({ status, code, error, raw }: ServiceError): string {
  const { errorCode } = (raw ?? {}) as { errorCode?: unknown };
  if (code === 'CHANGE_ALIAS_DUPLICATED') return getText('aliasDuplicatedError');
  if (errorCode === TokenStatus.INVALID_TOKEN2) return getText('tokenError');
  return (status && error.message) || getText('retryAgain');
}

/** The new alias stands everywhere at once, without asking the bank again. */
function spread(cbu: string, alias: string) {
  SessionStore.alias[cbu] = alias;
  const accounts = storeHolder.current?.getState().app.accounts ?? [];
  AppActions.setAccounts({
    accounts: accounts.map((account) => (account.cbu === cbu ? { ...account, alias } : account)),
  });
  EventBus.fire('refreshAccountData');
}

/** Gives an account another alias, or its first. Refused, the account keeps the one it has. */
export async function changeAlias({
  account,
  currentAlias,
  newAlias,
  secondFactor,
}: Change): Promise<Outcome> {
  try {
    await AliasService.modifyAlias(account.cbu, currentAlias, newAlias, secondFactor);
  } catch (error) {
    return { title: getText('errorText'), text: reasonOf(ServiceError.from(error)) };
  }
  Analytics.track(
    account.currency === 'USD' ? Events.ACTION_CHANGE_USD_ALIAS : Events.ACTION_CHANGE_ARS_ALIAS,
  );
  spread(account.cbu, newAlias);
  return { title: getText('information'), text: getText('changeAlias.done') };
}
