import { StackActions } from '@react-navigation/native';

import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { type OrderOnce, orderOnce } from '@/navigation/confirm/orderOnce';
import { invitePenalties } from '@/navigation/done/invitePenalties';
import { ENewDoneScreenStatus, ENewDoneScreenType, type Ending } from '@/navigation/done/NewDoneScreen.types';
import { showNewDoneScreen } from '@/navigation/done/showNewDoneScreen';
import { goHome } from '@/navigation/goHome';
import { Analytics } from '@/services/Analytics';
import { carefulSender } from '@/services/carefulSender';
import { FixedTermService } from '@/services/FixedTermService';
import { BanTotalFixedTermActionType, type FixedTermSimulationRow } from '@/services/FixedTermService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import { alertWrongCode } from '@/store/alertWrongCode';
import { showGenericError } from '@/store/showGenericError';
import { navigationRef } from '@/utils/navigationRef';

import { openRowTicket } from '../openRowTicket';

const instruction = BanTotalFixedTermActionType.CREDIT_IN_ACCOUNT;
const home = { name: 'FixedTermsStack', params: { screen: 'FixedTermsPendingsScreen' } } as const;

/** Returns a handler that makes a deposit only once: after a lost answer, it looks for the deposit at the bank. */
export const constitution = (
  account: SavingAccount,
  row: FixedTermSimulationRow,
): OrderOnce<SecondFactorToken | null> =>
  orderOnce({
    send: carefulSender({
      kind: 'fixed term',
      send: (secondFactor) => {
        Analytics.track(Events.ACCION_NUEVO_PF);
        return FixedTermService.create({
          account,
          instruction,
          term: row.term,
          capital: row.capital,
          rate: row.rate,
          interest: row.interests,
          tokenValidate: secondFactor,
        });
      },
      idIn: ({ operation }) => operation,
      list: () => FixedTermService.pendings(false),
      idOf: ({ id }) => id,
      isSame: ({ capital, period, currencyCode }) =>
        capital === row.capital && period === row.term && currencyCode === account.currency,
      // The bank may list deposits without their number.
      tell: ({ answer, entry }) => answer?.operation ?? entry?.operationNumber,
    }),
    onRefused: showGenericError,
    onWrongCode: alertWrongCode,
    onAccepted: (operation = '') => showDone(operation, row, account),
  });

function showDone(operationNumber: string, row: FixedTermSimulationRow, account: SavingAccount) {
  const params: Ending = {
    title: getText('fixedTerms.doneScreen.title'),
    subtitle: getText('fixedTerms.doneScreen.subtitle'),
    type: ENewDoneScreenType.TRANSACTIONAL,
    status: ENewDoneScreenStatus.SUCCESS,
    didi: 'doneCircle',
    amount: row.capital,
    amountSign: account.symbol,
    ...(operationNumber && {
      onShareReceipt: (waitFor) => void openRowTicket(row, operationNumber, waitFor),
    }),
    // Returns to the deposits' home that is already open: with a second one, "back" would seem to do nothing.
    onOtherOperation: () => navigationRef.dispatch(StackActions.popTo(home.name, home.params)),
    satisfactionSurvey: false,
    footerTitle: getText('fixedTerms.doneScreen.footerTitle'),
    onFinish() {
      invitePenalties();
      goHome();
    },
  };
  showNewDoneScreen(navigationRef, params, home);
}
