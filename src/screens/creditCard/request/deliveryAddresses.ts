import { AddressService } from '@/services/AddressService';
import type { AddressType } from '@/services/AddressService.types';
import type { KnownAddress } from '@/store/CreditCardRequestDraft';

import { freeTypes } from '../newAddress';
import { taxIdentity } from '../taxIdentity';
import { addressTitle } from './addressTitle';

type DeliveryAddresses = {
  addresses: readonly [KnownAddress, ...KnownAddress[]];
  freeTypes: AddressType[];
};

/** Loads the customer's addresses, and the types that are free for a new one. Throws when there is no address. */
export async function deliveryAddresses(types: readonly AddressType[]): Promise<DeliveryAddresses> {
  const { type, number } = taxIdentity();
  const stored = await AddressService.getAddressByDocumentNumber(type, number);
  const [first, ...others] = stored.map((address): KnownAddress => {
    const addressType = types.find((each) => each.type === address.addressType);
    if (!addressType) throw new Error('An address is of a type that the catalogue lacks');
    return { ...address, addressType, title: addressTitle(address) };
  });
  if (!first) throw new Error('The customer has no address');
  return {
    addresses: [first, ...others],
    freeTypes: freeTypes(types, stored),
  };
}
