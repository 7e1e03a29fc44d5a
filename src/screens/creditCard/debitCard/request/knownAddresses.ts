import { AddressService } from '@/services/AddressService';
import type { AddressRecord, AddressType } from '@/services/AddressService.types';

import { freeTypes } from '../../newAddress';
import { taxIdentity } from '../../taxIdentity';

export type KnownAddress = AddressRecord & {
  /** The name of the address's type, as the customer reads it. */
  addressDescription: string | undefined;
};

/** Loads the customer's addresses at the bank, and the types that are free for a new one. */
export async function knownAddresses(): Promise<{ addresses: KnownAddress[]; freeTypes: AddressType[] }> {
  const { type, number } = taxIdentity();
  const types = await AddressService.getAddressTypes();
  const stored = await AddressService.getAddressByDocumentNumber(type, number);
  return {
    addresses: stored.map((address) => ({
      ...address,
      addressDescription: types.find((each) => each.type === address.addressType)?.description,
    })),
    freeTypes: freeTypes(types, stored),
  };
}
