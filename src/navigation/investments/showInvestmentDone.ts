import { StackActions } from '@react-navigation/native';

import { navigationRef } from '@/utils/navigationRef';

import { invitePenalties } from '../done/invitePenalties';
import {
  ENewDoneScreenStatus,
  ENewDoneScreenType,
  type Ending,
  type NewDoneScreenParams,
} from '../done/NewDoneScreen.types';
import { showNewDoneScreen } from '../done/showNewDoneScreen';
import { goHome } from '../goHome';
import type { RootStackParams } from '../RootStackParams';

type Place = {
  [Name in keyof RootStackParams]: { name: Name; params: RootStackParams[Name] };
}[keyof RootStackParams];

type Done = Omit<NewDoneScreenParams, 'type' | 'status' | 'onFinish' | 'onOtherOperation'> & {
  /** The screen that "Otra operación" opens. */
  other: Place;
  /** Whether the home then invites the customer to the penalty game. */
  earnsKick?: boolean;
};

/** Shows that an investment order is done. Back leads to the list of investments, not into the finished order. */
export function showInvestmentDone({ other, earnsKick, ...texts }: Done): void {
  const params: Ending = {
    didi: 'doneCircle',
    satisfactionSurvey: true,
    ...texts,
    type: ENewDoneScreenType.TRANSACTIONAL,
    status: ENewDoneScreenStatus.SUCCESS,
    onFinish() {
      if (earnsKick) invitePenalties();
      goHome();
    },
    onOtherOperation: () => navigationRef.dispatch(StackActions.replace(other.name, other.params)),
  };
  showNewDoneScreen(navigationRef, params, {
    name: 'DolarMepStack',
    params: { screen: 'InvestmentSelectorScreen' },
  });
}
