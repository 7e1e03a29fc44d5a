import { AddressService } from '@/services/AddressService';
import type { AddressRecord, AddressType } from '@/services/AddressService.types';
import { changeSender } from '@/services/changeSender';
import { ServiceError } from '@/services/http/ServiceError';
import { perSession } from '@/services/perSession';
import { saveFirst } from '@/services/saveFirst';

import { addressTitle } from './request/addressTitle';
import { taxIdentity } from './taxIdentity';

type Entered = { address: AddressRecord; store: () => Promise<void> };

/** Where the customer wants a card that the bank hasn't taken the order for yet. */
const entered = perSession<{ stored?: AddressRecord | undefined }>(() => ({}));

const isSame = (one: AddressRecord, other: AddressRecord) =>
  one.addressType === other.addressType &&
  one.zipCode === other.zipCode &&
  one.location.id === other.location.id &&
  addressTitle(one) === addressTitle(other);

const save = perSession(() =>
  changeSender<Entered>({
    send: ({ store }) => store(),
    async isDone({ address }) {
      const { type, number } = taxIdentity();
      const known = await AddressService.getAddressByDocumentNumber(type, number);
      return known.some((each) => isSame(each, address));
    },
  }),
);

/** Stores a new address before a card is sent there: once, whatever fails later. A corrected one takes its place. */
export async function keepAddress(address: AddressRecord, store: Entered['store']): Promise<void> {
  const { stored } = entered();
  if (stored && isSame(stored, address)) return;
  try {
    await saveFirst(save()({ address, store }));
    entered().stored = address;
  } catch (error) {
    // Where the bank corrects nothing, the next try needs a type of its own.
    if (!ServiceError.from(error).isUnclear) settleAddress();
    throw error;
  }
}

/** A card goes there: from now on another address is one more. */
export function settleAddress(): void {
  entered().stored = undefined;
}

/** What a new address can be: the bank keeps one of each type. */
export const freeTypes = (types: readonly AddressType[], known: readonly AddressRecord[]): AddressType[] =>
  types.filter(
    ({ type }) =>
      type === entered().stored?.addressType || !known.some(({ addressType }) => addressType === type),
  );
