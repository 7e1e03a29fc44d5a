import { getText } from '@/i18n/getText';
import { invitePenalties } from '@/navigation/done/invitePenalties';
import {
  ENewDoneScreenStatus,
  ENewDoneScreenType,
  type NewDoneScreenParams,
} from '@/navigation/done/NewDoneScreen.types';
import { resetTo } from '@/navigation/resetTo';
import { navigationRef } from '@/utils/navigationRef';

/** The end of a request: nothing is left to go back to. */
export function showCardRequested(isGreen: boolean): void {
  const params: NewDoneScreenParams = {
    title: getText('creditCardRequest.titleDoneScreen'),
    subtitle: getText('creditCardRequest.subtitleDoneScreen'),
    didi: isGreen ? 'greenCardDone' : 'blackCardDone',
    didiSize: 170,
    type: ENewDoneScreenType.PROCEDURAL,
    status: ENewDoneScreenStatus.SUCCESS,
    footerTitle: getText('creditCardRequest.footerTitleDoneScreen'),
    footerSubtitle: getText('creditCardRequest.footerSubtitleDoneScreen'),
    onFinish() {
      invitePenalties();
      resetTo(navigationRef, [{ name: 'HomeStack' }]);
    },
  };
  resetTo(navigationRef, [{ name: 'GenericStack', params: { screen: 'NewDoneScreen', params } }]);
}
