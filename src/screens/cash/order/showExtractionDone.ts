import { getText } from '@/i18n/getText';
import { ENewDoneScreenStatus, ENewDoneScreenType } from '@/navigation/done/NewDoneScreen.types';
import { showNewDoneScreen } from '@/navigation/done/showNewDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';

export function showExtractionDone(navigation: AnyNavigation, amount: number): void {
  showNewDoneScreen(navigation, {
    title: getText('WOC.titleDoneScreen'),
    subtitle: [getText('WOC.subtitleDoneScreen'), getText('WOC.pinByMail')].join('\n\n'),
    type: ENewDoneScreenType.TRANSACTIONAL,
    status: ENewDoneScreenStatus.SUCCESS,
    didi: 'doneCircle',
    amount,
    footerTitle: getText('WOC.footerTitleDoneScreen'),
    footerSubtitle: getText('WOC.footerSubtitleDoneScreen'),
  });
}
