import { StackActions } from '@react-navigation/native';

import { Events } from '@/constants/Events';
import { WRONG_CODE } from '@/constants/serverCodes';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { invitePenalties } from '@/navigation/done/invitePenalties';
import { ENewDoneScreenStatus, ENewDoneScreenType, type Ending } from '@/navigation/done/NewDoneScreen.types';
import { showNewDoneScreen } from '@/navigation/done/showNewDoneScreen';
import { goHome } from '@/navigation/goHome';
import { Analytics } from '@/services/Analytics';
import { carefulSender } from '@/services/carefulSender';
import { FixedTermService } from '@/services/FixedTermService';
import { BanTotalFixedTermActionType, type FixedTermSimulationRow } from '@/services/FixedTermService.types';
import { ServiceError } from '@/services/http/ServiceError';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import type { SecondFactorToken } from '@/services/SecondFactorToken';
import SessionStore from '@/store/SessionStore';
import { showGenericError } from '@/store/showGenericError';
import { navigationRef } from '@/utils/navigationRef';
import { showMessageInfo } from '@/utils/showMessageInfo';

import { openRowTicket } from '../openRowTicket';

type Order = { row: FixedTermSimulationRow; secondFactor: SecondFactorToken | null };

const instruction = BanTotalFixedTermActionType.CREDIT_IN_ACCOUNT;
const home = { name: 'FixedTermsStack', params: { screen: 'FixedTermsPendingsScreen' } } as const;

/** Makes the deposit of one confirmation, once: after a lost answer the bank's history tells. */
export function constitution(account: SavingAccount) {
  const send = carefulSender({
    about: ({ row }: Order) => ['fixed term', account.currency, row.capital, row.term],
    send: ({ row, secondFactor }: Order) =>
      FixedTermService.create({
        account,
        instruction,
        term: row.term,
        capital: row.capital,
        rate: row.rate,
        interest: row.interests,
        tokenValidate: secondFactor,
        affidavit: SessionStore.help.fixedTerms?.legalText,
      }),
    nameIn: ({ operation }) => operation,
    list: () => FixedTermService.pendings(false),
    nameOf: ({ operationNumber }) => operationNumber,
    isSame: ({ capital, period, currencyCode }, { row }) =>
      capital === row.capital && period === row.term && currencyCode === account.currency,
    refusals: [WRONG_CODE],
  });
  const order = orderOnce({
    send,
    onRefused(error) {
      if (ServiceError.from(error).code === WRONG_CODE)
        showMessageInfo(getText('errorText'), getText('tokenError'));
      else showGenericError();
    },
    onAccepted: (operation = '', { row }) => showDone(operation, row, account),
  });

  return (secondFactor: SecondFactorToken | null, row: FixedTermSimulationRow) => {
    Analytics.track(Events.ACCION_NUEVO_PF);
    return order({ secondFactor, row });
  };
}

function showDone(operationNumber: string, row: FixedTermSimulationRow, account: SavingAccount) {
  const params: Ending = {
    title: getText('fixedTerms.doneScreen.title'),
    subtitle: getText('fixedTerms.doneScreen.subtitle'),
    type: ENewDoneScreenType.TRANSACTIONAL,
    status: ENewDoneScreenStatus.SUCCESS,
    didi: 'doneCircle',
    amount: row.capital,
    amountSign: account.symbol,
    onShareReceipt: () => void openRowTicket(row, operationNumber),
    // The home of the deposits stands below already: a second one would make "back" seem to do nothing.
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
