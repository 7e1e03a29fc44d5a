import type { SecondFactorOutcome } from '@/components/security/SecondFactorModal';
import { isArsCurrencyCode } from '@/constants/currencies';
import { getText } from '@/i18n/getText';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import { CashExtractionService } from '@/services/CashExtractionService';
import type { Extraction } from '@/services/CashExtractionService.types';
import { SavingAccountService } from '@/services/SavingAccountService';
import { AppActions } from '@/store/appSlice';
import Formatter from '@/utils/Formatter';
import { formatAccount } from '@/utils/formatAccount';
import { timeout } from '@/utils/wait';
import { findRepeatIssue, usualLimits } from './extractionLimits';
import { extractionSender } from './extractionSender';
import { ownContact } from './ownContact';
import { showExtractionError } from './showExtractionError';

type Screen = { navigation: AnyNavigation; getToken: () => Promise<SecondFactorOutcome> };

/** Orders the same cash for the same person once more. Settles when the screen is free again. */
export async function repeatExtraction(extraction: Extraction, screen: Screen): Promise<void> {
  try {
    await order(extraction, screen);
  } catch (error) {
    showExtractionError(error);
  }
}

async function order({ amount, extractionContact }: Extraction, { navigation, getToken }: Screen) {
  const accounts = await SavingAccountService.getSavingsAccount();
  const pesos = accounts.find(({ currency }) => isArsCurrencyCode(currency));
  if (!pesos) throw new Error('The customer has no account in pesos');
  const account = formatAccount(pesos);
  const limits = await CashExtractionService.getLimit(account).catch(() => usualLimits);
  const issue = findRepeatIssue({ amount, balance: account.amount, limits });
  if (issue) {
    void timeout(200).then(() => AppActions.showError({ errorModal: { show: true, subtitle: issue } }));
    return;
  }

  const send = extractionSender({ mustSaveContact: false });
  const secondFactor = await getToken();
  if (secondFactor === undefined) return;
  const contact = { ...ownContact(), ...extractionContact };
  await send({ account, contact, amount, secondFactor });
  showDoneScreen(navigation, {
    buttonText: getText('ok'),
    title: getText('cashExtraction.title'),
    subtitle: getText('WOC.doneScreenSubtitle', { amount: Formatter.currency(amount) }),
    image: 'extraccion',
    redirectScreen: [{ name: 'HomeStack' }],
  });
}
