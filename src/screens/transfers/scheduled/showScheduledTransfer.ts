import { symbolOf } from '@/constants/currencies';
import { Events } from '@/constants/Events';
import { getText } from '@/i18n/getText';
import { ENewDoneScreenStatus, ENewDoneScreenType, type Ending } from '@/navigation/done/NewDoneScreen.types';
import { showNewDoneScreen } from '@/navigation/done/showNewDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';
import { navigationRef } from '@/utils/navigationRef';

import { showTransfersHome, transfersHome } from '../showTransfersHome';

type Scheduled = { amount: number; currency: string; contactName: string };

/** Opens the page that tells that a transfer is scheduled. Going back leads to the transfers, not to the form. */
export function showScheduledTransfer(
  navigation: AnyNavigation,
  { amount, currency, contactName }: Scheduled,
): void {
  const params: Ending = {
    title: getText('transfers.options.scheduleTransferTitle'),
    subtitle: getText('doneScreen.title'),
    type: ENewDoneScreenType.TRANSACTIONAL,
    status: ENewDoneScreenStatus.NEUTRAL,
    didi: 'scheduleTransfer',
    amount,
    amountSign: symbolOf(currency),
    satisfactionSurvey: true,
    event: Events.TRANSFERENCIAS.ACCION_CSAT_TFP,
    footerTitle: getText('transfers.options.youSentTo'),
    footerSubtitle: contactName,
    onFinish: () => showTransfersHome(navigationRef), // the caller's screen is unmounted by then
  };
  showNewDoneScreen(navigation, params, transfersHome);
}
