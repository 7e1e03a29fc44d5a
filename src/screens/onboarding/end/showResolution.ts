import { getText } from '@/i18n/getText';
import {
  ENewDoneScreenStatus,
  ENewDoneScreenType,
  type NewDoneScreenParams,
} from '@/navigation/done/NewDoneScreen.types';
import { type AnyNavigation, resetTo } from '@/navigation/resetTo';

import { goToStart } from '../goToStart';

const RESOLUTIONS = {
  /** The outcome is unknown, so the opening can still be resumed. */
  timeout: () => ({
    title: getText('OB.timeoutError.title'),
    subtitle: getText('OB.timeoutError.subtitle'),
    didi: 'warningCircle',
    status: ENewDoneScreenStatus.ERROR,
    footerTitle: getText('OB.timeoutError.footerTitle'),
    footerSubtitle: getText('OB.timeoutError.footerSubtitle'),
  }),
  younger: () => ({
    title: getText('OB.resolutions.younger.title'),
    subtitle: getText('OB.resolutions.younger.subtitle'),
    didi: 'userUnderAge',
    status: ENewDoneScreenStatus.NEUTRAL,
    footerTitle: getText('OB.resolutions.younger.footerTitle'),
    footerSubtitle: getText('OB.resolutions.younger.footerSubtitle'),
  }),
  /** The bank's staff reviews the opening, and answers by e-mail. */
  manual: () => ({
    title: getText('OB.resolutions.manual.title'),
    subtitle: getText('OB.resolutions.manual.subtitle'),
    didi: 'clockCountdown',
    status: ENewDoneScreenStatus.SUCCESS,
    footerTitle: getText('OB.resolutions.manual.footerTitle'),
    footerSubtitle: getText('OB.resolutions.manual.footerSubtitle'),
  }),
  refused: () => ({
    title: getText('OB.resolutions.error.title'),
    subtitle: getText('OB.resolutions.error.subtitle'),
    didi: 'warningCircle',
    status: ENewDoneScreenStatus.ERROR,
    footerTitle: getText('OB.resolutions.error.footerTitle'),
    footerSubtitle: getText('OB.resolutions.error.footerSubtitle'),
  }),
} satisfies Record<string, () => NewDoneScreenParams>;

/** Shows how an opening ended. Back leads to the start, like the button, and never into the steps again. */
export function showResolution(navigation: AnyNavigation, name: keyof typeof RESOLUTIONS): void {
  const params = { ...RESOLUTIONS[name](), type: ENewDoneScreenType.PROCEDURAL, onFinish: goToStart };
  resetTo(navigation, [
    { name: 'RootStack', params: { screen: 'PreOBStepEnterEmailScreen' } },
    { name: 'GenericStack', params: { screen: 'NewDoneScreen', params } },
  ]);
}
