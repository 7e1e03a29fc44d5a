import { EnumCardStatus, EnumCardTypes } from '@/constants/EnumCards';
import { getText } from '@/i18n/getText';
import { orderOnce } from '@/navigation/confirm/orderOnce';
import { ENewDoneScreenStatus, ENewDoneScreenType } from '@/navigation/done/NewDoneScreen.types';
import { showNewDoneScreen } from '@/navigation/done/showNewDoneScreen';
import { AddressService } from '@/services/AddressService';
import type { AddressRecord } from '@/services/AddressService.types';
import { carefulSender } from '@/services/carefulSender';
import { DebitCardService } from '@/services/DebitCardService';
import type { DebitCard } from '@/services/DebitCardService.types';
import type { SavingAccount } from '@/services/SavingAccountService.types';
import SessionStore from '@/store/SessionStore';
import { showGenericError } from '@/store/showGenericError';
import { navigationRef } from '@/utils/navigationRef';

import { keepAddress, settleAddress } from '../../newAddress';

export type DebitCardRequest = {
  address: AddressRecord;
  /** Whether the customer has just entered the address, so that it has to be stored first. */
  isNew: boolean;
};

function showRequested() {
  showNewDoneScreen(navigationRef, {
    title: getText('debit.titleDoneScreen'),
    subtitle: getText('debit.subtitleDoneScreen'),
    didi: 'debitCardDone',
    didiSize: 170,
    type: ENewDoneScreenType.PROCEDURAL,
    status: ENewDoneScreenStatus.SUCCESS,
    footerTitle: getText('debit.footerTitleDoneScreen'),
    footerSubtitle: getText('debit.footerSubtitleDoneScreen'),
  });
}

/** Requests a plastic card, only once however often "Confirmar" is pressed. */
export function requestDebitOnce(account: SavingAccount) {
  const send = carefulSender<AddressRecord, DebitCard>({
    kind: 'debit card',
    send: (address) => DebitCardService.createCard(account, address, SessionStore.user),
    list: () => DebitCardService.getCards(account.account),
    idOf: ({ token, status }) => `${token} ${status}`,
    isSame: ({ type, status }) => type === EnumCardTypes.PHYSICAL && status === EnumCardStatus.INACTIVE,
  });
  return orderOnce<DebitCardRequest, unknown>({
    async send({ address, isNew }) {
      const { user } = SessionStore;
      if (isNew) await keepAddress(address, () => AddressService.createAddressDebit(user, address));
      const card = await send(address);
      settleAddress();
      return card;
    },
    onRefused: showGenericError,
    onAccepted: showRequested,
    place: getText('myCard'),
  });
}
