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

import { taxIdentity } from '../../taxIdentity';

export type DebitCardRequest = {
  address: AddressRecord;
  /** The customer has just entered it. */
  isNew: boolean;
};

/** Stores a new address before a card is sent there: once, whatever fails afterwards. */
function addressKeeper() {
  const { taxInfo } = SessionStore.user;
  const { type, number } = taxIdentity();
  const send = carefulSender<AddressRecord, AddressRecord>({
    about: ({ addressType, street, gateNumber }) => ['address', addressType, street, gateNumber],
    send: (address) => AddressService.createAddressDebit({ taxInfo }, address),
    list: () => AddressService.getAddressByDocumentNumber(type, number),
    nameOf: ({ addressType }) => addressType,
    isSame: (known, { addressType, street, gateNumber }) =>
      known.addressType === addressType && known.street === street && known.gateNumber === gateNumber,
    refusals: [],
  });
  let stored = '';
  return async (address: AddressRecord) => {
    // Whoever went back and on again has left the same.
    const written = JSON.stringify(address);
    if (written !== stored) await send(address);
    stored = written;
  };
}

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

/** What "Confirmar" does: the bank makes one card, however often it is pressed. */
export function requestOnce(account: SavingAccount) {
  const keepAddress = addressKeeper();
  const send = carefulSender<AddressRecord, DebitCard>({
    about: () => ['ask for a debit card'],
    send: (address) => DebitCardService.createCard(account, address, SessionStore.user),
    list: () => DebitCardService.getCards(account.account),
    nameOf: ({ token, status }) => `${token} ${status}`,
    isSame: ({ type, status }) => type === EnumCardTypes.PHYSICAL && status === EnumCardStatus.INACTIVE,
    refusals: [],
  });
  return orderOnce<DebitCardRequest, unknown>({
    async send({ address, isNew }) {
      if (isNew) await keepAddress(address);
      return send(address);
    },
    onRefused: showGenericError,
    onAccepted: showRequested,
    place: getText('myCard'),
  });
}
