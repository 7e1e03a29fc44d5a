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
  /** Where "Otra operación" leads. */
  other: Place;
  /** Makes the home invite to the penalty game. */
  earnsKick?: boolean;
};

/** The end of an order: nobody can go back into it, only to the ways to invest. */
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
