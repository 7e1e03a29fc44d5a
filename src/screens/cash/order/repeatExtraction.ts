import type { SecondFactorOutcome } from '@/components/security/SecondFactorModal';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { showDoneScreen } from '@/navigation/done/showDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import { CashExtractionService } from '@/services/CashExtractionService';
import type { Extraction, ExtractionContact } from '@/services/CashExtractionService.types';
import { SavingAccountService } from '@/services/SavingAccountService';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import { accountIn } from '@/store/accountIn';
import { staying } from '@/store/ordersOnTheWay';
import { showErrorSheet } from '@/store/showErrorSheet';
import Formatter from '@/utils/Formatter';
import { inTime } from '@/utils/inTime';
import { briefly } from '@/utils/openCalls';
import { isSameNumber } from '@/utils/texts';

import { customerAsContact } from './customerAsContact';
import { findRepeatIssue, usualLimits } from './extractionLimits';
import { extractionSender } from './extractionSender';
import { showExtractionError } from './showExtractionError';

/** Returns the account that pays. If it can't pay this amount, shows why and returns `undefined`. */
async function findPaying(amount: number): Promise<SavingAccount | undefined> {
  const account = accountIn('ARS', await SavingAccountService.getBalances());
  if (!account) throw new Error('The customer has no account in pesos');
  const asked = briefly(() => CashExtractionService.getLimit(account)).catch(() => usualLimits);
  const limits = await inTime(asked).catch(() => undefined); // without an answer in time, only the bank checks them
  const issue = findRepeatIssue({ amount, balance: account.countableBalance, limits });
  if (!issue) return account;
  showErrorSheet({ subtitle: issue });
  return undefined;
}

const isCustomer = ({ documentNumber }: Extraction['extractionContact']) =>
  isSameNumber(documentNumber, customerAsContact().documentNumber);

/** Returns who gets the PIN this time. The customer's own e-mail address may have changed since the past order. */
const receiverOf = (past: Extraction['extractionContact']): ExtractionContact =>
  isCustomer(past) ? customerAsContact() : { documentType: 'DNI', active: true, ...past };

/** Tells how to get the cash: the customer, or the contact. */
const nextSteps = (contact: ExtractionContact, amount: string) =>
  isCustomer(contact)
    ? getText('WOC.doneScreenSubtitle', { amount })
    : [getText('WOC.requested', { amount }), getText('WOC.howToExtract'), getText('WOC.extractionInfo')].join(
        '\n\n',
      );

const orderOf = (navigation: AnyNavigation) =>
  orderOnce({
    send: extractionSender({ isSaved: true }),
    onRefused: showExtractionError,
    onWrongCode: showExtractionError,
    place: getText('WOC.myExtractions'),
    onAccepted: (_, { contact, amount }) =>
      showDoneScreen(navigation, {
        title: getText('cashExtraction.title'),
        subtitle: nextSteps(contact, Formatter.currency(amount)),
        image: 'extraccion',
      }),
  });

/** Repeats a past order of cash, for the same person. */
export async function repeatExtraction(
  { amount, extractionContact }: Extraction,
  getToken: () => Promise<SecondFactorOutcome>,
  navigation: AnyNavigation & { isFocused: () => boolean },
): Promise<void> {
  const account = await staying(findPaying(amount)).catch(showExtractionError);
  if (!account || !navigation.isFocused()) return; // nobody is asked for a code on another tab
  const order = orderOf(navigation);
  if (!(await order.isWanted())) return;
  const secondFactor = await getToken();
  if (secondFactor === undefined) return;
  await order({ account, contact: receiverOf(extractionContact), amount, secondFactor });
}
