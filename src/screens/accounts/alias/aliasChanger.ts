import { Events } from '@/constants/Events';
import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { AliasService } from '@/services/AliasService';
import { Analytics } from '@/services/Analytics';
import { LOST_ANSWER } from '@/services/carefulSender';
import { changeSender } from '@/services/changeSender';
import { ServiceError } from '@/services/http/ServiceError';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { SecurePhoneService } from '@/services/SecurePhoneService';
import { ARRIVAL_MS } from '@/utils/bankNews';
import { noop } from '@/utils/noop';
import { isEqualIgnoreCase } from '@/utils/texts';
import { timeout } from '@/utils/wait';

/** The bank's code for an alias that somebody else has. */
const DUPLICATED = 'CHANGE_ALIAS_DUPLICATED';

type Change = {
  /** Empty when the account has none yet. */
  currentAlias: string;
  newAlias: string;
  secondFactor: SecondFactorToken | null;
};

/** The message that tells the customer the result of the change. */
type Outcome = { title: string; text: string };

function reasonOf({ status, code, error }: ServiceError): string {
  if (code === DUPLICATED) return getText('aliasDuplicatedError');
  if (code === WRONG_CODE) return getText('tokenError');
  return (status && error.message) || getText('retryAgain');
}

/** Updates what the app knows after a failed change. The customer doesn't wait for it. */
async function lookAgain(cbu: string, code: ServiceError['code']): Promise<void> {
  if (code === DUPLICATED) return;
  if (code === WRONG_CODE) return SecurePhoneService.removePublicKeyIfPhoneIsUnsecure(); // the next try asks for a code
  if (code === LOST_ANSWER) await timeout(ARRIVAL_MS); // until then, the bank may still change it
  await SavingAccountService.refreshAlias(cbu);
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
      lookAgain(cbu, failure.code).catch(noop);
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
