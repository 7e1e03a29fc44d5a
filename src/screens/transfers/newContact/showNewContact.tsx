import { getText } from '@/i18n/getText';
import { ENewDoneScreenStatus, ENewDoneScreenType, type Ending } from '@/navigation/done/NewDoneScreen.types';
import { showNewDoneScreen } from '@/navigation/done/showNewDoneScreen';
import type { AnyNavigation } from '@/navigation/resetTo';

import { transfersHome } from '../showTransfersHome';
import type { TransferDraft } from '../TransferStackParams';
import { NewContactDoneFooter } from './NewContactDoneFooter';

/** Opens the page that tells that a contact was saved. Going back leads to the transfers, not to the form. */
export function showNewContact(
  navigation: AnyNavigation,
  { destination, originAccount }: TransferDraft,
): void {
  const params: Ending = {
    title: getText('contact.titleDoneScreen'),
    subtitle: getText('contact.subtitleDoneScreen'),
    didi: 'userPlusGreen',
    type: ENewDoneScreenType.PROCEDURAL,
    status: ENewDoneScreenStatus.NEUTRAL,
    customFooter: <NewContactDoneFooter originAccount={originAccount} destinationAccount={destination} />,
  };
  showNewDoneScreen(navigation, params, transfersHome);
}
