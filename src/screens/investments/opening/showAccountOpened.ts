import { getText } from '@/i18n/getText';
import {
  ENewDoneScreenStatus,
  ENewDoneScreenType,
  type NewDoneScreenParams,
} from '@/navigation/done/NewDoneScreen.types';
import { type AnyNavigation, resetTo } from '@/navigation/resetTo';
import { navigationRef } from '@/utils/navigationRef';

/** The end of the opening: nothing is left to go back to. */
export function showAccountOpened(navigation: AnyNavigation): void {
  const params: NewDoneScreenParams = {
    title: getText('investmentAccount.doneScreen.title'),
    subtitle: getText('investmentAccount.doneScreen.subtitle'),
    type: ENewDoneScreenType.PROCEDURAL,
    status: ENewDoneScreenStatus.SUCCESS,
    didi: 'checkSvg',
    footerTitle: getText('investmentAccount.doneScreen.footerTitle'),
    footerSubtitle: getText('investmentAccount.doneScreen.footerSubtitle'),
    onFinish: () => resetTo(navigationRef, [{ name: 'HomeStack' }]),
  };
  resetTo(navigation, [{ name: 'GenericStack', params: { screen: 'NewDoneScreen', params } }]);
}
