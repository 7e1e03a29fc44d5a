import { AddressService } from '@/services/AddressService';
import type { AddressRecord, AddressType } from '@/services/AddressService.types';

import { freeTypes } from '../../newAddress';
import { taxIdentity } from '../../taxIdentity';

export type KnownAddress = AddressRecord & {
  /** What it is for, in words. */
  addressDescription: string | undefined;
};

/** Where the bank knows the customer, and which types are left for a new address. */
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
