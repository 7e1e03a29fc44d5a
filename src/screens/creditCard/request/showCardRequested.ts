import { getText } from '@/i18n/getText';
import { invitePenalties } from '@/navigation/done/invitePenalties';
import { ENewDoneScreenStatus, ENewDoneScreenType } from '@/navigation/done/NewDoneScreen.types';
import { showNewDoneScreen } from '@/navigation/done/showNewDoneScreen';
import { goHome } from '@/navigation/goHome';
import { navigationRef } from '@/utils/navigationRef';

export function showCardRequested(isGreen: boolean): void {
  showNewDoneScreen(navigationRef, {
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
      goHome();
    },
  });
}
