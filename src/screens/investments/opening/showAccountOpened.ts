import { getText } from '@/i18n/getText';
import { ENewDoneScreenStatus, ENewDoneScreenType } from '@/navigation/done/NewDoneScreen.types';
import { showNewDoneScreen } from '@/navigation/done/showNewDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';

export function showAccountOpened(navigation: AnyNavigation): void {
  showNewDoneScreen(navigation, {
    title: getText('investmentAccount.doneScreen.title'),
    subtitle: getText('investmentAccount.doneScreen.subtitle'),
    type: ENewDoneScreenType.PROCEDURAL,
    status: ENewDoneScreenStatus.SUCCESS,
    didi: 'checkSvg',
    footerTitle: getText('investmentAccount.doneScreen.footerTitle'),
    footerSubtitle: getText('investmentAccount.doneScreen.footerSubtitle'),
  });
}
