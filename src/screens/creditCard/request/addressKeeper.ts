import { AddressService } from '@/services/AddressService';
import type { AddressRecord, NewCardAddress } from '@/services/AddressService.types';
import { carefulSender } from '@/services/carefulSender';
import SessionStore from '@/store/SessionStore';

import { taxIdentity } from '../taxIdentity';

/** Stores a new address before a card is sent there. Once it is stored it isn't stored again, whatever fails later. */
export function addressKeeper() {
  const { type, number } = taxIdentity();
  const draft = SessionStore.creditCardRequest;
  const send = carefulSender<NewCardAddress, AddressRecord>({
    about: ({ addressType, street, gateNumber }) => ['address', addressType.type, street, gateNumber],
    send: (address) => AddressService.createAddress(type, number, address),
    list: () => AddressService.getAddressByDocumentNumber(type, number),
    nameOf: ({ addressType }) => addressType,
    isSame: (known, { addressType, street, gateNumber }) =>
      known.addressType === addressType.type && known.street === street && known.gateNumber === gateNumber,
    refusals: [],
  });
  return async function keep(address: NewCardAddress): Promise<void> {
    // Whoever went back and on again has typed the same once more.
    if (JSON.stringify(draft.storedAddress) === JSON.stringify(address)) return;
    await send(address);
    draft.storedAddress = address;
  };
}
