import { getText } from '@/i18n/getText';
import {
  ENewDoneScreenStatus,
  ENewDoneScreenType,
  type NewDoneScreenParams,
} from '@/navigation/done/NewDoneScreen.types';
import { type AnyNavigation, resetTo } from '@/navigation/resetTo';
import { navigationRef } from '@/utils/navigationRef';

/** The end of an order: nothing is left to go back to, so that nobody sends it again. */
export function showExtractionDone(navigation: AnyNavigation, amount: number): void {
  const params: NewDoneScreenParams = {
    title: getText('WOC.titleDoneScreen'),
    subtitle: getText('WOC.subtitleDoneScreen'),
    type: ENewDoneScreenType.TRANSACTIONAL,
    status: ENewDoneScreenStatus.SUCCESS,
    didi: 'doneCircle',
    amount,
    footerTitle: getText('WOC.footerTitleDoneScreen'),
    footerSubtitle: getText('WOC.footerSubtitleDoneScreen'),
    onFinish: () => resetTo(navigationRef, [{ name: 'HomeStack' }]),
  };
  resetTo(navigation, [{ name: 'GenericStack', params: { screen: 'NewDoneScreen', params } }]);
}
