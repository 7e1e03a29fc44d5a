import { Events } from '@/constants/Events';
import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { AliasService } from '@/services/AliasService';
import { Analytics } from '@/services/Analytics';
import { LOST_ANSWER } from '@/services/carefulSender';
import { changeSender } from '@/services/changeSender';
import { ServiceError } from '@/services/http/ServiceError';
import { reloadAccounts } from '@/services/reloadAccounts';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { SecurePhoneService } from '@/services/SecurePhoneService';
import { isEqualIgnoreCase } from '@/utils/texts';

/** The bank's code for a change of an alias that the account no longer has. */
const CHANGED_ELSEWHERE = 'ALIAS_NOT_CURRENT';

type Change = {
  /** Empty when the account has none yet. */
  currentAlias: string;
  newAlias: string;
  secondFactor: SecondFactorToken | null;
};

/** The message that tells the customer the result of the change. */
type Outcome = { title: string; text: string };

function reasonOf({ status, code, error }: ServiceError): string {
  if (code === 'CHANGE_ALIAS_DUPLICATED') return getText('aliasDuplicatedError');
  if (code === WRONG_CODE) return getText('tokenError');
  return (status && error.message) || getText('retryAgain');
}

/**
 * Returns a function that changes an account's alias, or sets the first one. Create it once per account: it remembers
 * a change whose answer was lost.
 */
export function aliasChanger({ cbu, currency }: SavingAccount) {
  const send = changeSender({
    send: ({ currentAlias, newAlias, secondFactor }: Change) =>
      AliasService.modifyAlias(cbu, currentAlias, newAlias, secondFactor),
    isDone: async ({ newAlias }) => isEqualIgnoreCase((await AliasService.getAlias(cbu)).alias, newAlias),
  });

  return async function changeAlias(change: Change): Promise<Outcome> {
    try {
      await send(change);
    } catch (error) {
      const failure = ServiceError.from(error);
      if (failure.code === LOST_ANSWER || failure.code === CHANGED_ELSEWHERE) {
        SavingAccountService.setAlias(cbu, '');
        void reloadAccounts();
      }
      // So that the next try asks for a code.
      if (failure.code === WRONG_CODE) void SecurePhoneService.removePublicKeyIfPhoneIsUnsecure();
      if (failure.code !== LOST_ANSWER) return { title: getText('errorText'), text: reasonOf(failure) };
      return {
        title: getText('lostAnswer.title'),
        text: getText('lostAnswer.lookIn', { place: getText('actions.shareAliasCBU') }),
      };
    }
    Analytics.track(currency === 'USD' ? Events.ACTION_CHANGE_USD_ALIAS : Events.ACTION_CHANGE_ARS_ALIAS);
    SavingAccountService.setAlias(cbu, change.newAlias);
    return { title: getText('information'), text: getText('changeAlias.done') };
  };
}
