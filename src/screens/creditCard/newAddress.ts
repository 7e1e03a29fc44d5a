import { AddressService } from '@/services/AddressService';
import type { AddressRecord, AddressType } from '@/services/AddressService.types';
import { changeSender } from '@/services/changeSender';
import { ServiceError } from '@/services/http/ServiceError';
import { perSession } from '@/services/perSession';
import { saveFirst } from '@/services/saveFirst';

import { addressTitle } from './request/addressTitle';
import { taxIdentity } from './taxIdentity';

type Entry = { address: AddressRecord; store: () => Promise<void> };

/** Stored at the bank for a card that isn't ordered yet: until it is, another address corrects this one. */
const unused = perSession<{ address?: AddressRecord | undefined }>(() => ({}));

const isSame = (one: AddressRecord, other: AddressRecord) =>
  one.addressType === other.addressType &&
  one.zipCode === other.zipCode &&
  one.location.id === other.location.id &&
  addressTitle(one) === addressTitle(other);

const save = perSession(() =>
  changeSender<Entry>({
    send: ({ store }) => store(),
    async isDone({ address }) {
      const { type, number } = taxIdentity();
      const known = await AddressService.getAddressByDocumentNumber(type, number);
      return known.some((each) => isSame(each, address));
    },
  }),
);

/** Stores a new address before a card is sent there: once, whatever fails later. A corrected one takes its place. */
export async function keepAddress(address: AddressRecord, store: Entry['store']): Promise<void> {
  const { address: last } = unused();
  if (last && isSame(last, address)) return;
  try {
    await saveFirst(save()({ address, store }));
    unused().address = address;
  } catch (error) {
    // The bank keeps the one before, too: the next try needs another type.
    if (!ServiceError.from(error).isUnclear) settleAddress();
    throw error;
  }
}

/** A card goes there: from now on another address is one more. */
export function settleAddress(): void {
  unused().address = undefined;
}

/** What a new address can be: the bank keeps one of each type. */
export const freeTypes = (types: readonly AddressType[], known: readonly AddressRecord[]): AddressType[] =>
  types.filter(
    ({ type }) =>
      type === unused().address?.addressType || !known.some(({ addressType }) => addressType === type),
  );
